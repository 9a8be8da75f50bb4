/*
 * Builds a full page for one section out of what the caller passes: a title, two selectors, a
 * request and a way to draw a card. The rows come from the store and go through usePages to the
 * grid; when a page is wanted, the request is dispatched and its result is expected back through
 * the same selectors.
 */
import type { ActionCreatorWithPayload } from '@reduxjs/toolkit';
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import type { SectionRequest } from '@/State/Home';
import type { RootState } from '@/State/reducers';
import { Colors } from '@/Themes';

import { CardGrid } from '@/Components/CardGrid';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

type Props<Item> = {
  title: TextKey;
  selectList: (store: RootState) => readonly Item[];
  selectTotal: (store: RootState) => number;
  /**
   * Must fill the list that selectList and selectTotal read, or the page never sees its rows.
   */
  request: ActionCreatorWithPayload<SectionRequest>;
  renderCard: (item: Item, index: number) => ReactElement;
};

/** All that a section of the home page begins with. */
export const SectionPage = withMemo(<Item extends object>(props: Props<Item>) => {
  const { title, selectList, selectTotal, request, renderCard } = props;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const rows = useAppSelector(selectList);
  const total = useAppSelector(selectTotal);
  // More is offered while fewer rows are held than the total: 20 of 45 goes on, 45 of 45 stops.
  const pages = usePages({
    rows,
    hasMore: rows.length < total,
    ask: (page) => dispatch(request(page)),
  });
  return (
    <View style={styles.screen}>
      <Header title={t(title)} />
      <CardGrid<Item> pages={pages} renderCard={renderCard} />
    </View>
  );
});
