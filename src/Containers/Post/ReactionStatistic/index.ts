/*
 * Binds the action that clears the reactions to the sheet. Nothing is selected here, hence the
 * `undefined`; the sheet and its lists read the store themselves.
 */
import type { ScreenOf, ParamsOf } from '@/Navigation/service';
import { ReactionSocialActions } from '@/State/ReactionSocial';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ReactionStatistic } from './ReactionStatistic';

export type StatisticParams = ParamsOf<'POST_REACTION_STATISTIC'>;

const actions = { clearDataReaction: ReactionSocialActions.clearDataReaction };

export type Props = ScreenOf<'POST_REACTION_STATISTIC'> & BoundProps<object, typeof actions>;
export default connectV2(undefined, actions)(ReactionStatistic);
