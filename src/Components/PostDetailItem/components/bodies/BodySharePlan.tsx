import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { ListTask } from '@/Components/ListTask';
import { ACCESS_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import type { PostRecord } from '@/State/Post';

import { ContentPost } from './ContentPost';
import { useStyles } from './styles';

type BodySharePlanProps = {
  content?: string;
  /** The beginning of the plan. */
  plan?: PostRecord['plan'];
  /** All of it; a post from the last launch lacks that until it is loaded again. */
  dataPlan?: PostRecord['planData'];
  creatorId?: number;
};

/** How many places the beginning of a plan shows. */
const SHOWN_PLACES = 3;

/** A post about a trip plan, as long as everybody may see the plan. */
export const BodySharePlan = withMemo(({ content, plan, dataPlan, creatorId }: BodySharePlanProps) => {
  const { styles } = useStyles();
  const isOpen = plan && (plan.accessType ?? ACCESS_TYPE.PUBLIC) === ACCESS_TYPE.PUBLIC;
  const openPlan = RequireLoginService.lead(
    () => plan && push(ROUTE_NAME.PLAN_DETAIL_POST, { planId: plan.id, userId: creatorId }),
  );
  return (
    <>
      <ContentPost content={content} hideBackground />
      {isOpen ? (
        <ListTask
          tasks={plan.tasks}
          planName={plan.name}
          planPrice={plan.price}
          currencyId={plan.currencyId}
          showSeeMore={plan.totalLocations > SHOWN_PLACES}
          onSeeMorePlan={openPlan}
          onSeeMap={() => push(ROUTE_NAME.PLAN_MAP, { tasks: dataPlan?.tasks, planId: plan.id })}
        />
      ) : (
        <ContentNotAvailable containerStyle={styles.closed} />
      )}
    </>
  );
});
