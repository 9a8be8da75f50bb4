import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { PLAN_STATUS } from '@/Config/plans';
import { ACCESS_TYPE } from '@/Config/posts';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { PlanRecord } from '@/State/Plan';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { showErrorMessage } from '@/Utils/flashMessage';

import type { Props } from '.';
import { sharePlan, usePlanMenus } from '../components/usePlanMenus';
import { PlanItem } from './PlanItem';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, paddingHorizontal: 12, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  create: { marginVertical: 12 },
  choose: { marginBottom: 12 },
}));

/** A post shows its plan to everybody. */
const choose = (plan: Partial<PlanRecord>) => {
  if (plan.accessType !== ACCESS_TYPE.PUBLIC)
    return showErrorMessage({ message: t('errors.share.plan.access.type') });
  if (plan.status !== PLAN_STATUS.COMPLETED)
    return showErrorMessage({ message: t('errors.share.plan.status') });
  return sharePlan(plan, { goBackRouteName: ROUTE_NAME.COMMUNITY });
};

/** The plans of a user, to look at or to share one. */
export const ListPlan = withMemo((props: Props) => {
  const { userId, isOwner, isAllowCreateSharePlan, listPlan, count, getListPlan } = props;
  const { styles } = useStyles();
  const pages = usePages(
    {
      rows: listPlan,
      hasMore: listPlan.length < count,
      isNeeded: userId > 0,
      ask: ({ offset, isRefresh: refreshing, callback }) =>
        getListPlan({ userId, offset, refreshing, callback }),
    },
    [userId],
  );
  const { planMenuHandlers, renderPlanMenus, deletingId } = usePlanMenus();
  const open = ({ id: planId }: Partial<PlanRecord>) =>
    planId && push(ROUTE_NAME.PLAN_DETAIL, { planId, userId });
  return (
    <View style={styles.screen}>
      <Header title={t(isAllowCreateSharePlan ? 'common.plan.share' : 'common.plan.list')} />
      <KivList
        pages={pages}
        renderItem={({ item }) => (
          <PlanItem
            id={item.id}
            indexAnimation={item.indexAnimation}
            isOwner={isOwner}
            isLeaving={item.id === deletingId}
            onPressItem={isAllowCreateSharePlan ? choose : open}
            onMenu={planMenuHandlers.ON_TOGGLE_MODAL_SHARE_PLAN}
            onAudience={planMenuHandlers.ON_TOGGLE_MODAL_PUBLIC_PLAN}
          />
        )}
        ListHeaderComponent={
          <>
            {isOwner && (
              <KivButton
                type={BUTTON_TYPE.OUTLINE}
                style={styles.create}
                onPress={() => push(ROUTE_NAME.CREATE_PLAN, { isAllowCreateSharePlan })}
              >
                {t('common.plan.create.new')}
              </KivButton>
            )}
            {isAllowCreateSharePlan && (
              <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.choose}>
                {t('plan.list.choose.plan.to.share')}
              </KivText>
            )}
          </>
        }
        ListEmptyComponent={
          <EmptyState
            type={
              isOwner ? EMPTY_STATE_TYPE.DATA_EMPTY_PLAN_LIST : EMPTY_STATE_TYPE.DATA_EMPTY_PLAN_LIST_OTHER
            }
          />
        }
        contentContainerStyle={styles.content}
      />
      {isOwner && renderPlanMenus()}
    </View>
  );
});
