/*
 * Lays out a full-screen list of people for several routes. The caller brings the pages, the
 * heading and a way to draw one row, while the name in the header is looked up from the route's
 * `userId`. Loading is left to `pages`, which goes to the list as it is.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { Header } from '@/Components/Header';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import { useUserName } from '@/HOOK/useUserName';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { Colors, Images, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { getLongName } from '@/Utils/textFormat';

/**
 * The bottom padding adds the height of the tab bar, so the last row can be scrolled clear of it.
 * `flexGrow` lets short content fill the height of the list.
 */
const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  rows: { flexGrow: 1, paddingHorizontal: 12, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  heading: { marginVertical: 8 },
  picture: { height: 130 },
}));

/**
 * The type of one route stands for all users of this screen; only `params.userId` is read from it.
 */
export type PeopleRoute = ScreenOf<'FOLLOW_REQUEST_LIST'>;

/**
 * `Row` ties the two together: `renderPerson` has to accept exactly what `pages` holds.
 */
type Props<Row extends object> = PeopleRoute & {
  pages: Pages<Row>;
  heading: string;
  renderPerson: (row: Row) => ReactElement;
};

/** A whole list of people, under the name of the one whose list it is. */
export const PeopleScreen = withMemo(<Row extends object>(props: Props<Row>) => {
  const { route, pages, heading, renderPerson } = props;
  const { styles } = useStyles();
  const name = useUserName(route.params?.userId);
  return (
    <View style={styles.screen}>
      <Header title={getLongName({ text: name })} />
      <KivList
        pages={pages}
        ListHeaderComponent={
          <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.heading}>
            {heading}
          </KivText>
        }
        renderItem={({ item }) => renderPerson(item)}
        ListEmptyComponent={
          <EmptyState image={Images.empty_data} imageStyle={styles.picture} text={t('common.no.data')} />
        }
        contentContainerStyle={styles.rows}
      />
    </View>
  );
});
