import { View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { TabRow } from '@/Components/TabRow';
import { SEARCH_COMMUNITY } from '@/Config/community';
import { IS_ANDROID } from '@/Constants/platform';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics } from '@/Themes';

import { SearchLocation, SearchPost, SearchUser } from './components';
import { TABS, useSearchCommunityLogic, type Props } from './SearchCommunity.logic';
import { useStyles } from './SearchCommunity.styles';

const initialLayout = { width: Metrics.screenWidth };
const renderNoTabBar = () => null;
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
    return <Results keyword={keywordsOfTabs[key] ?? ''} />;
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
        returnKeyType="search"
        autoFocus={!props.route.params?.textSearch}
        autoCorrect={false}
      />
      <TabRow routes={routes} index={index} onPress={handlers.ON_SET_INDEX} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={handlers.ON_SET_INDEX}
        renderScene={renderScene}
        renderTabBar={renderNoTabBar}
        initialLayout={initialLayout}
        lazy
        keyboardDismissMode={IS_ANDROID ? 'none' : 'on-drag'}
      />
    </View>
  );
});
