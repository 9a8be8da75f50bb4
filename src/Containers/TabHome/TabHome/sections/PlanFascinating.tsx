import { View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { Avatar } from '@/Components/Avatar';
import { CardSimple } from '@/Components/CardSimple';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { SocialStatisticInfo } from '@/Components/SocialStatisticInfo';
import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { MAXIMUM_PLAN_FASCINATING } from '@/Config/homeSections';
import { ACCESS_TYPE, POST_LIST_TYPE } from '@/Config/posts';
import { DaysBadge } from '@/Containers/TabHome/components/DaysBadge';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';
import { PostSelectors } from '@/State/Post';
import type { RootState } from '@/State/reducers';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { logEventAnalytics } from '@/Utils/analytics';
import { formatDate } from '@/Utils/dates';
import { getPriceText } from '@/Utils/prices';

import { CardRow } from './CardRow';
import { HomeSection } from './HomeSection';

const useStyles = getStylesHook({
  frame: { _width: Metrics.screenWidth - Size.width24 },
  card: {
    rowGap: 8,
    padding: 10,
    borderRadius: 12,
    backgroundColor: Colors.placeholder,
    dark: { _backgroundColor: Colors.mineShaft },
  },
  creator: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  texts: { flex: 1 },
  name: { minHeight: 48 },
});
const TITLE = 'common.fascinating.plan';

const PlanCard = withMemo(({ id }: { id: number }) => {
  const { styles } = useStyles();
  const post = useAppSelector(PostSelectors.selectPostById(id));
  const { creator, plan, social } = post ?? {};
  const open = () => {
    push(ROUTE_NAME.POST_DETAIL, { id });
    logEventAnalytics({ event: LOG_EVENT_ANALYTICS.SHARED_PLAN_HOME });
  };
  const price = getPriceText({ minPrice: plan?.price, maxPrice: plan?.price, currencyId: plan?.currencyId });
  return (
    <View style={styles.card}>
      <View style={styles.creator}>
        <Avatar avatar={creator?.avatar} userId={creator?.id} size={30} />
        <View style={styles.texts}>
          <NameBadge
            name={creator?.name ?? ''}
            userId={creator?.id}
            userLabel={creator?.label}
            numberOfLines={1}
          />
          <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray}>
            {formatDate(post?.createdAt)}
          </KivText>
        </View>
      </View>
      <View>
        <CardSimple
          name={plan?.name}
          picture={post?.firstMediaContent?.urlBackground}
          titleInImage=""
          aspectRatio={1.3541666666666667}
          nameStyle={styles.name}
          onPress={open}
        />
        <DaysBadge totalDay={plan?.totalDay} />
      </View>
      <KivText type={TEXT_TYPE.BODY_2}>{`${t('common.estimated.costs')}: ${price}`}</KivText>
      <SocialStatisticInfo
        totalReaction={social?.totalLike}
        totalComment={social?.totalComment}
        totalShare={social?.totalShare}
        reactionList={social?.reactions}
      />
    </View>
  );
});

/** Without those whose plan has been deleted or closed since. */
const selectOpenPlans = (store: RootState) =>
  HomeSelectors.selectSettingSharePlanList(store).filter(
    ({ id }) => PostSelectors.selectPostById(id)(store)?.plan?.accessType === ACCESS_TYPE.PUBLIC,
  );

/** Trips that others have planned. */
export const PlanFascinating = withMemo(() => {
  const { styles } = useStyles();
  const plans = useAppSelector(selectOpenPlans, shallowEqual);
  const isLoading = useAppSelector(HomeSelectors.selectSettingSharePlanLoading);
  const total = useAppSelector(HomeSelectors.selectSettingSharePlanTotal);
  const seeMore = () =>
    push(ROUTE_NAME.POST_LIST, { title: TITLE, type: POST_LIST_TYPE.HOME_PLAN_FASCINATING });
  return (
    <HomeSection title={TITLE} hasMore={total > MAXIMUM_PLAN_FASCINATING} onSeeMore={seeMore}>
      <CardRow
        isLoading={isLoading}
        aspectRatio={0.8}
        data={plans.slice(0, MAXIMUM_PLAN_FASCINATING)}
        cardWrapperStyle={styles.frame}
        renderItem={({ id }) => <PlanCard id={id} />}
      />
    </HomeSection>
  );
});
