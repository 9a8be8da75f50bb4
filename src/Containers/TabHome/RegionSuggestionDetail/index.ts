import type { ScreenOf } from '@/Navigation/service';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { REGION_KINDS } from '../regionKinds';
import { toSuggestion } from './records';
import { RegionSuggestionDetail } from './RegionSuggestionDetail';

type ScreenProps = ScreenOf<'REGION_SUGGESTION_DETAIL'>;

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => ({
  ...params,
  data: toSuggestion(REGION_KINDS[params.type].select(params.id)(store)),
});

export type Props = BoundProps<typeof mapStateToProps, object>;
export default connectV2(mapStateToProps)(RegionSuggestionDetail);
