/*
 * Picks the one view that stands where the photos would be. The order of the checks matters: a
 * refusal comes first, whatever state the albums are in, then reading, then failure. What is left
 * is a finished read that gave nothing to show.
 */
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Loading } from '@/Components/Loading';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';

import type { useMediasByAlbumLogic } from '../MediasByAlbum.logic';
import { useStyles } from '../MediasByAlbum.styles';
import { ReadPhotoPermissionDenied } from './ReadPhotoPermissionDenied';

type Logic = ReturnType<typeof useMediasByAlbumLogic>;
/**
 * Derived from the logic hook, so a change to its album states or handlers is checked here too.
 */
type Props = Pick<Logic, 'albums' | 'handlers'> & { isRefused: boolean };

/** Why there is no album to show, or nothing in it. */
export function NoMedias({ albums, handlers, isRefused }: Props) {
  const { styles } = useStyles();
  if (isRefused) return <ReadPhotoPermissionDenied onAllow={handlers.ON_OPEN_SETTINGS} />;
  if (albums === 'reading') return <Loading isLoading style={styles.loading} />;
  // The albums come from the phone itself, so a failure is not put down to a lost connection.
  if (albums === 'failed') return <PagesFailure isOffline={false} onRetry={handlers.ON_REFRESH_ALBUM} />;
  return <EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY} style={styles.empty} />;
}
