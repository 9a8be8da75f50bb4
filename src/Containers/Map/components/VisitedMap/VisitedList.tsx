import type { ReactElement } from 'react';

import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { useSheetScroller } from '@/Components/PlaceSheet';
import type { MY_MAP_TAB } from '@/Config/placeLists';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';
import { selectTab } from './tabs';

export type VisitedListProps<Place extends object> = {
  /** All places: the tabs only choose among them. */
  pages: Pages<Place>;
  /** Gets the style that puts two cards into a row. */
  renderCard: (place: Place, style: object) => ReactElement;
  ListEmptyComponent: ReactElement;
};

/** The places of one tab, in the sheet. */
export const VisitedList = withMemo(
  <Place extends object>(props: VisitedListProps<Place> & { tab: MY_MAP_TAB }) => {
    const { pages, tab, renderCard, ListEmptyComponent } = props;
    const { styles } = useStyles();
    const renderScrollComponent = useSheetScroller();
    return (
      <KivList
        // Another tab begins at its top.
        key={tab}
        pages={{ ...pages, rows: selectTab(pages.rows, tab) }}
        renderItem={({ item }) => renderCard(item, styles.card)}
        numColumns={2}
        bounces
        renderScrollComponent={renderScrollComponent}
        contentContainerStyle={styles.rows}
        ListHeaderComponent={
          <KivText type={TEXT_TYPE.TITLE_1} accessibilityRole="header" style={styles.title}>
            {t('my.map.visited.location')}
          </KivText>
        }
        ListEmptyComponent={ListEmptyComponent}
      />
    );
  },
);
