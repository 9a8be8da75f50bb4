import type { StyleProp, ViewStyle } from 'react-native';

import type { Pages } from '@/HOOK/usePages';

import { PagesEmpty } from './PagesEmpty';
import { PagesFoot } from './PagesFoot';
import { PagesHead } from './PagesHead';
import { styles } from './styles';
import type { ListPart, PagesPartProps } from './types';

export type PagedListProps<Item extends object> = Pick<PagesPartProps, 'LoadingView'> & {
  /** What `usePages` returns: gives the list its rows, its pull and its further pages, and shows how they are. */
  pages?: Pages<Item>;
  ListHeaderComponent?: ListPart;
  ListHeaderComponentStyle?: StyleProp<ViewStyle>;
  /** Only for a list that is known to be empty. */
  ListEmptyComponent?: ListPart;
  /** Below what the pages themselves have to say. */
  ListFooterComponent?: ListPart;
};

/** The props of any list, completed by what its pages know; what the caller gives itself stays. */
export const addPages = <Item extends object, Props extends PagedListProps<Item>>(props: Props): Props => {
  const { pages, LoadingView, ...own } = props;
  if (!pages) return props;
  return {
    data: pages.rows,
    refreshing: pages.isPulled,
    onRefresh: pages.ON_REFRESH,
    onEndReached: pages.ON_LOAD_MORE,
    onStartReached: pages.ON_TOP,
    onStartReachedThreshold: 0.01,
    ...(own as Props),
    ListHeaderComponent: <PagesHead pages={pages} Part={own.ListHeaderComponent} />,
    ListHeaderComponentStyle: [styles.head, own.ListHeaderComponentStyle],
    ListEmptyComponent: <PagesEmpty pages={pages} LoadingView={LoadingView} Part={own.ListEmptyComponent} />,
    ListFooterComponent: <PagesFoot pages={pages} LoadingView={LoadingView} Part={own.ListFooterComponent} />,
  };
};
