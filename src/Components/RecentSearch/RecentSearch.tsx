/*
 * Lays a panel of former searches over its parent, with a pressable area behind it that reports
 * presses outside. The logic hook filters the entries and limits the height; each remaining entry
 * becomes a row, drawn by the caller's renderer or by the default item.
 */
import { Fragment } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { raised } from '@/Device/raised';
import { KeepFocus } from '@/Device/styledInput';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useRecentSearchLogic } from './RecentSearch.logic';
import { RecentSearchItem } from './RecentSearchItem';
import { useStyles } from './styles';
import type { RecentSearchViewProps } from './types';

export const RecentSearchView = withMemo((props: RecentSearchViewProps) => {
  const { styles } = useStyles();
  const { recentSearchListFilter, maxHeight, handlers } = useRecentSearchLogic(props);
  // Without entries the layer is not drawn at all, so it cannot catch touches meant for what lies
  // beneath.
  if (recentSearchListFilter.length === 0) return null;

  // Either renderer gets the same row data. The length is that of the filtered list, since it
  // tells a row whether it is the last one shown.
  const rows = recentSearchListFilter.map((item, index) => ({
    item,
    index,
    onDelete: handlers.ON_DELETE_RECENT_SEARCH,
    recentSearchLength: recentSearchListFilter.length,
  }));
  // Taps on rows work while the keyboard is up, as keyboardShouldPersistTaps is "always". A custom
  // renderer that returns null or undefined gets the default row instead. The index in the key
  // keeps equal keywords apart.
  return (
    <View style={[styles.layer, props.style]}>
      <Pressable accessible={false} style={styles.outside} onPress={props.pressOutSide} />
      <View ref={raised.raise}>
        <KeepFocus style={styles.panel}>
          <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
            {t('recent.search.title')}
          </KivText>
          <ScrollView
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="always"
            style={{ maxHeight }}
          >
            {rows.map((row) => (
              <Fragment key={`${row.item.keyword}-${row.index}`}>
                {props.renderRecentSearchItem?.(row) ?? (
                  <RecentSearchItem {...row} onPress={props.onPressItem} />
                )}
              </Fragment>
            ))}
          </ScrollView>
        </KeepFocus>
      </View>
    </View>
  );
});
