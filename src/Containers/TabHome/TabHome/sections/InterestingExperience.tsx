import { View } from 'react-native';

import { CardPostLandscape } from '@/Components/CardPostLandscape';
import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { MAXIMUM_INTERESTING_EXPERIENCE } from '@/Config/homeSections';
import { POST_LIST_TYPE } from '@/Config/posts';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';
import { KivStyleSheet } from '@/Themes';
import { logEventAnalytics } from '@/Utils/analytics';

import { AwaitedCard } from './CardRow';
import { HomeSection } from './HomeSection';

// The cards have margins of their own. What lies below them must not move under a finger when they arrive.
const styles = KivStyleSheet.create({
  posts: { rowGap: 8 },
  awaited: { height: 116, marginHorizontal: 12 },
});
const AWAITED = Array.from({ length: MAXIMUM_INTERESTING_EXPERIENCE }, (_, position) => position);
const TITLE = 'common.experience.share';
const logPress = () => logEventAnalytics({ event: LOG_EVENT_ANALYTICS.EXPERIENCE_HOME });

/** What others tell of their trips. */
export const InterestingExperience = withMemo(() => {
  const posts = useAppSelector(HomeSelectors.selectFascinatingExperienceList);
  const isLoading = useAppSelector(HomeSelectors.selectFascinatingExperienceLoading);
  const total = useAppSelector(HomeSelectors.selectFascinatingExperienceTotal);
  const seeMore = () =>
    push(ROUTE_NAME.POST_LIST, { title: TITLE, type: POST_LIST_TYPE.HOME_INTERESTING_EXPERIENCE });
  return (
    <HomeSection title={TITLE} hasMore={total > MAXIMUM_INTERESTING_EXPERIENCE} onSeeMore={seeMore}>
      <View style={styles.posts}>
        {isLoading &&
          !posts.length &&
          AWAITED.map((position) => <AwaitedCard key={position} style={styles.awaited} />)}
        {posts.slice(0, MAXIMUM_INTERESTING_EXPERIENCE).map((item) => (
          <CardPostLandscape key={item.id} item={item} callbackPress={logPress} />
        ))}
      </View>
    </HomeSection>
  );
});
