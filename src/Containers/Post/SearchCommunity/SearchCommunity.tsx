/*
 * Shows one search field over three tabs of results. The logic hook holds the tab index, the typed
 * text and a keyword for each tab, and the component passes them on: the field's placeholder and
 * its kind of recent searches follow the selected tab, while each list gets the keyword of its own
 * tab. The field takes the focus on opening unless the route brought a text to search for.
 */
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { TabPages } from '@/Components/TabPages';
import { SEARCH_COMMUNITY } from '@/Config/community';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { SearchLocation, SearchPost, SearchUser } from './components';
import { TABS, useSearchCommunityLogic, type Props } from './SearchCommunity.logic';
import { useStyles } from './SearchCommunity.styles';

/**
 * Keyed by the same values as the routes, so the key of a route picks its list directly.
 */
const RESULTS = {
  [SEARCH_COMMUNITY.SEARCH_USER]: SearchUser,
  [SEARCH_COMMUNITY.SEARCH_POST]: SearchPost,
  [SEARCH_COMMUNITY.SEARCH_LOCATION]: SearchLocation,
};

/** Finds users, posts by their text, and posts by the name of their place. */
export const SearchCommunity = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { state, handlers, field } = useSearchCommunityLogic(props);
  const { index, text, keywordsOfTabs } = state;
  const routes = TABS.map(({ key, title }) => ({ key, title: t(title) }));

  const renderScene = ({ route: { key } }: { route: { key: SEARCH_COMMUNITY } }) => {
    const Results = RESULTS[key];
    // The list of users alone gets the way over to the posts; the others receive undefined and
    // show no button when they are empty.
    const onSearchPosts = key === SEARCH_COMMUNITY.SEARCH_USER ? handlers.ON_SEARCH_POSTS : undefined;
    return <Results keyword={keywordsOfTabs[key] ?? ''} onSearchPosts={onSearchPosts} />;
  };
  return (
    <View style={styles.screen}>
      <Header />
      <KivInputSearch
        ref={field}
        value={text}
        placeholder={t(TABS[index].placeholder)}
        onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
        recentSearchType={TABS[index].recentSearch}
        ignoreRecentSearchStyleInner
        recentSearchStyle={styles.recentSearches}
        containerStyle={styles.field}
        autoFocus={!props.route.params?.textSearch}
      />
      <TabPages
        lazy
        routes={routes}
        index={index}
        onChangeIndex={handlers.ON_SET_INDEX}
        renderScene={renderScene}
      />
    </View>
  );
});
