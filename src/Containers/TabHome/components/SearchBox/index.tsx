/*
 * Looks like a search field but takes no text: the whole field is one button that opens the search
 * page. The text comes from the store, so what is searched for there shows here without props. The
 * flag inside is passive, because CountryButton gets no handler. The parent can learn the bar's
 * place and size through onLayout.
 */
import { View, type LayoutChangeEvent } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSearchSelectors } from '@/State/HomeSearch';
import { Size, TEXT_TYPE } from '@/Themes';

import { BackButton } from './BackButton';
import { CountryButton } from './CountryButton';
import { useStyles } from './styles';

/** Shows what was searched for last; a press opens the search. */
export const SearchBox = withMemo(({ onLayout }: { onLayout?: (event: LayoutChangeEvent) => void }) => {
  const { styles, dynamicColors } = useStyles();
  const text = useAppSelector(HomeSearchSelectors.selectTextSearch);
  // An empty text counts as none in the label, the colour and the words alike, so the prompt is
  // shown in gray and also read aloud.
  return (
    <View style={styles.bar} onLayout={onLayout}>
      <BackButton />
      <ButtonPreventDoubleClick
        ignoreHitSlop
        style={styles.field}
        accessibilityRole="search"
        accessibilityLabel={text || t('common.enter.keyword')}
        onPress={() => push(ROUTE_NAME.HOME_SEARCH)}
      >
        <KivIcon name="search" size={Size.width20} color={dynamicColors.gray} />
        <KivText
          type={TEXT_TYPE.BODY_1}
          color={text ? undefined : dynamicColors.gray}
          numberOfLines={1}
          style={styles.text}
        >
          {text || t('common.enter.keyword')}
        </KivText>
        <CountryButton />
      </ButtonPreventDoubleClick>
    </View>
  );
});
