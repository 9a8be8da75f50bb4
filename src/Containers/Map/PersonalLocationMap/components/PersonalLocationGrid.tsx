/*
 * Lists the user's places in two columns inside the sheet and loads them page by page. Requests go
 * out as dispatched actions, while the rows and their total are read back through selectors, so
 * the paging hook works on what the store holds. A press on a card goes to the parent; its options
 * button opens the menu that this component renders beside the list.
 */
import { useCallback } from 'react';

import { EmptyState } from '@/Components/EmptyState';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { useSheetScroller } from '@/Components/PlaceSheet';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import {
  PersonalLocationActions,
  PersonalLocationSelectors,
  type PersonalLocationRecord,
} from '@/State/PersonalLocation';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../PersonalLocationMap.styles';
import { PersonalLocationCard } from './PersonalLocationCard';
import { usePersonalLocationMenu } from './usePersonalLocationMenu';

type Props = { onOpen: (id: number) => void };

/** All personal places, the newest first. */
export const PersonalLocationGrid = withMemo(({ onOpen }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const rows = useAppSelector(PersonalLocationSelectors.selectPersonalLocationList);
  const total = useAppSelector(PersonalLocationSelectors.selectPersonalLocationTotal);
  const { openMenu, renderMenu } = usePersonalLocationMenu();
  const renderScrollComponent = useSheetScroller();
  // More pages are expected while the store holds fewer rows than the total: 20 of 45 leaves more
  // to ask for, 45 of 45 does not.
  const pages = usePages({
    rows,
    hasMore: rows.length < total,
    // The callback travels with the action, because dispatching alone does not tell the paging
    // hook how the request ended.
    ask: ({ offset, callback }) =>
      dispatch(PersonalLocationActions.getPersonalLocationListRequest({ offset, callback })),
  });
  // Stays the same function while both handlers do, so the memoised cards are not given new props
  // without need.
  const renderItem = useCallback(
    ({ item }: { item: PersonalLocationRecord }) => (
      <PersonalLocationCard place={item} onPress={onOpen} onShowOptions={openMenu} />
    ),
    [onOpen, openMenu],
  );
  // The title appears only with at least one row, so it never stands above the empty state.
  return (
    <>
      <KivList
        pages={pages}
        renderItem={renderItem}
        numColumns={2}
        bounces
        renderScrollComponent={renderScrollComponent}
        contentContainerStyle={styles.rows}
        ListHeaderComponent={
          pages.rows.length > 0 ? (
            <KivText type={TEXT_TYPE.TITLE_1} accessibilityRole="header" style={styles.title}>
              {t('common.personal.locations.created')}
            </KivText>
          ) : null
        }
        ListEmptyComponent={
          <EmptyState image={Images.pigInRequireLogin} text={t('personal.location.empty.list.description')} />
        }
      />
      {renderMenu()}
    </>
  );
});
