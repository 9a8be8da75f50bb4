/*
 * Makes the three result lists by connecting FoundList to the store. Users and Posts settle the
 * row and the separator; each connected export adds its own rows, total, asked keyword and
 * request, and leaves the keyword and onSearchPosts to the parent. Posts serves both the search by
 * text and the search by place, which differ in nothing but what they are connected to.
 */
import { View } from 'react-native';

import { CardPostLandscape } from '@/Components/CardPostLandscape';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { CommunityActions, CommunitySelectors, type CommunityUser, type FeedEntry } from '@/State/Community';
import { Colors } from '@/Themes';
import { connectV2 } from '@/Utils/connect';

import { FoundList, type FoundListProps } from './FoundList';
import { UserCard } from './UserCard';

const useStyles = getStylesHook({
  line: { height: 1, backgroundColor: Colors.concrete, dark: { backgroundColor: Colors.tundora } },
  gap: { height: 8 },
});

/**
 * A component and not a ready element, because its styles come from a hook and change in dark
 * mode.
 */
function Line() {
  const { styles } = useStyles();
  return <View style={styles.line} />;
}
function Gap() {
  const { styles } = useStyles();
  return <View style={styles.gap} />;
}

/**
 * The two omitted props are settled by the wrappers below, so callers cannot pass them.
 */
type Props<Item extends CommunityUser | FeedEntry> = Omit<FoundListProps<Item>, 'renderItem' | 'Separator'>;

/**
 * Declared outside the components, so the function keeps its identity between renders and gives
 * the list no cause to draw its rows anew.
 */
const renderUser = ({ item }: { item: CommunityUser }) => <UserCard user={item} />;
const renderPost = ({ item }: { item: FeedEntry }) => <CardPostLandscape item={item} />;
const Users = (props: Props<CommunityUser>) => (
  <FoundList {...props} renderItem={renderUser} Separator={Line} />
);
const Posts = (props: Props<FeedEntry>) => <FoundList {...props} renderItem={renderPost} Separator={Gap} />;

export const SearchUser = connectV2(
  {
    listSearch: CommunitySelectors.getUsersSearch,
    totalSearch: CommunitySelectors.getTotalUsersSearch,
    listKeyword: CommunitySelectors.getUsersSearchText,
  },
  { search: CommunityActions.searchUsersRequest },
)(Users);

/** Posts by their text. */
export const SearchPost = connectV2(
  {
    listSearch: CommunitySelectors.getPostsSearch,
    totalSearch: CommunitySelectors.getTotalPostsSearch,
    listKeyword: CommunitySelectors.getPostsSearchText,
  },
  { search: CommunityActions.searchPostsRequest },
)(Posts);

/** Posts by the name of their place. */
export const SearchLocation = connectV2(
  {
    listSearch: CommunitySelectors.getLocationsSearch,
    totalSearch: CommunitySelectors.getTotalLocationsSearch,
    listKeyword: CommunitySelectors.getLocationsSearchText,
  },
  { search: CommunityActions.searchLocationsRequest },
)(Posts);
