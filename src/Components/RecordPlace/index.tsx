import { Loading } from '@/Components/Loading';
import { RecordGone } from '@/Components/RecordGone';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { Colors, KivStyleSheet } from '@/Themes';
import type { LoadedRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';

const styles = KivStyleSheet.create({
  loading: { position: 'relative', flex: 1, minHeight: 200, backgroundColor: Colors.transparent },
});

/** Stands for a record that is on its way, could not be loaded or is gone. */
export const RecordPlace = withMemo(({ load }: { load: LoadedRecord }) => {
  if (load.isGone) return <RecordGone />;
  if (load.hasFailed) return <PagesFailure isOffline={load.isOffline} onRetry={load.ON_RETRY} />;
  return <Loading isLoading style={styles.loading} />;
});
