/*
 * Draws a row with an icon, the text input, a button that clears it and the caller's children, and
 * below that row the panel of former searches. The logic hook holds the text and decides when the
 * button and the panel show; this component only passes its handlers on. The input is controlled
 * by that text, so a change must go through the hook to become visible.
 */
import { TextInput, View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { RecentSearch } from '@/Components/RecentSearch';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import { useKivInputSearchLogic } from './KivInputSearch.logic';
import { useStyles } from './styles';
import type { KivInputSearchProps } from './types';

export type { KivInputSearchProps, KivInputSearchRef } from './types';

/** The search field of the app, with the user's former searches. */
export const KivInputSearch = withMemo((props: KivInputSearchProps) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  // Gets the props whole, including those that are taken out of `rest` below, such as
  // `defaultValue` and `onChooseRecentSearch`.
  const logic = useKivInputSearchLogic(props);
  const { innerRef, handlers, text, canClear, showRecentSearch, panelPlace } = logic;
  // What stays in `rest` goes to the input ahead of `ref`, `value` and the handlers, so the
  // caller's own `onChangeText`, `onFocus` and `onBlur` are overridden there and can only be
  // called by the hook. `defaultValue` is held back because the input already has a `value`.
  const {
    recentSearchType,
    recentSearchStyle,
    ignoreRecentSearchStyleInner = false,
    renderRecentSearchItem,
    onChooseRecentSearch: _choose,
    leftIconProps,
    onPressLeftIcon,
    rightIconProps,
    containerStyle,
    style,
    children,
    defaultValue: _default,
    ...rest
  } = props;
  // Shared by both icons and spread before the caller's icon props, which therefore win. The icons
  // are hidden from screen readers, as the buttons around them carry the labels.
  const icon = { size: Size.width20, color: dynamicColors.gray, 'aria-hidden': true };
  const leftIcon = <KivIcon name="search" {...icon} {...leftIconProps} />;

  return (
    <>
      <View style={[styles.row, containerStyle]} onLayout={handlers.ON_LAYOUT}>
        {onPressLeftIcon ? (
          <TouchableScale
            style={styles.leftIcon}
            accessibilityLabel={t('community.search.title')}
            onPress={onPressLeftIcon}
          >
            {leftIcon}
          </TouchableScale>
        ) : (
          <View style={styles.leftIcon}>{leftIcon}</View>
        )}
        <TextInput
          role="searchbox"
          aria-label={rest.placeholder}
          allowFontScaling={false}
          placeholderTextColor={dynamicColors.gray}
          keyboardAppearance={isDarkMode ? 'dark' : 'light'}
          returnKeyType="search"
          autoCorrect={false}
          {...rest}
          ref={innerRef}
          value={text}
          onChangeText={handlers.ON_CHANGE_TEXT}
          onFocus={handlers.ON_FOCUS}
          onBlur={handlers.ON_BLUR}
          style={[styles.input, style]}
        />
        <View style={styles.clear}>
          {canClear && (
            <TouchableScale
              style={[styles.clearButton, rightIconProps?.style as StyleProp<ViewStyle>]}
              accessibilityLabel={t('common.delete')}
              onPress={handlers.ON_RESET_TEXT}
            >
              <KivIcon name="x-outline" {...icon} {...rightIconProps} />
            </TouchableScale>
          )}
        </View>
        {children}
      </View>
      {showRecentSearch && recentSearchType !== undefined && (
        <RecentSearch
          type={recentSearchType}
          style={[!ignoreRecentSearchStyleInner && panelPlace, recentSearchStyle]}
          renderRecentSearchItem={renderRecentSearchItem}
          onPressItem={handlers.ON_PRESS_RECENT_SEARCH_ITEM}
          pressOutSide={handlers.ON_PRESS_OUT_SIDE_RECENT_SEARCH}
        />
      )}
    </>
  );
});
