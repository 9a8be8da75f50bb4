import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Loading } from '@/Components/Loading';
import { RecordGone } from '@/Components/RecordGone';

import type { PagesPartProps } from './types';
import { drawPart } from './drawPart';
import { PagesFailure } from './PagesFailure';
import { styles } from './styles';

/** In the place of the rows. */
export function PagesEmpty({ pages, LoadingView, Part }: PagesPartProps) {
  if (pages.isGone) return <RecordGone />;
  if (pages.hasFailed) return <PagesFailure isOffline={pages.isOffline} onRetry={pages.ON_RETRY} />;
  if (pages.isLoading) return LoadingView ?? <Loading isLoading style={styles.loading} />;
  return drawPart(Part) ?? <EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY} />;
}
