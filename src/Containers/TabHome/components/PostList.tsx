/*
 * Shows the first posts about a region, read from the store by adId, and links to the full list
 * when there are more. Nothing is fetched here: until the selector gives posts, the section is
 * absent.
 */
import { View } from 'react-native';

import { CardPostLandscape } from '@/Components/CardPostLandscape';
import { MAXIMUM_INTERESTING_EXPERIENCE } from '@/Config/homeSections';
import { POST_LIST_TYPE } from '@/Config/posts';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { KivStyleSheet } from '@/Themes';

import { RegionSection } from './RegionSection';

// The cards have margins of their own.
const styles = KivStyleSheet.create({ posts: { rowGap: 8 } });
/**
 * Kept as a key, since the list page is given it untranslated while the section needs the
 * translated text.
 */
const TITLE = 'home.experience';

/** What others tell of a region. */
export const PostList = withMemo(({ adId }: { adId: number }) => {
  const posts = useAppSelector(HomeMapRegionSelectors.selectFascinatingExperienceListByAdId(adId));
  const total = useAppSelector(HomeMapRegionSelectors.selectFascinatingExperienceTotalByAdId(adId));
  if (posts.length === 0) return null;
  const seeMore = () =>
    push(ROUTE_NAME.POST_LIST, {
      title: TITLE,
      type: POST_LIST_TYPE.FASCINATING_EXPERIENCE_BY_AD_ID,
      adId,
    });
  // The link depends on the total and not on the posts at hand. A total equal to the maximum gives
  // no link, one more does.
  return (
    <RegionSection title={t(TITLE)} onSeeMore={total > MAXIMUM_INTERESTING_EXPERIENCE ? seeMore : undefined}>
      <View style={styles.posts}>
        {posts.slice(0, MAXIMUM_INTERESTING_EXPERIENCE).map((item) => (
          <CardPostLandscape key={item.id} item={item} />
        ))}
      </View>
    </RegionSection>
  );
});
