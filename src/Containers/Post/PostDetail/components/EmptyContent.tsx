import { LoadingPost } from '@/Components/LoadingPost';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { RecordGone } from '@/Components/RecordGone';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

type Props = { isLoading: boolean; hasFailed: boolean; isOffline: boolean; onRetry: () => void };

/** In place of a post that is not there, or not there yet. */
export const EmptyContent = withMemo(({ isLoading, hasFailed, isOffline, onRetry }: Props) => {
  if (isLoading) return <LoadingPost />;
  if (hasFailed) return <PagesFailure isOffline={isOffline} onRetry={onRetry} />;
  return <RecordGone content={t('post.content.not.show.description')} />;
});
