import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { Loading } from '@/Components/Loading';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { Colors, KivStyleSheet } from '@/Themes';
import type { LoadedRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

const styles = KivStyleSheet.create({
  loading: { position: 'relative', flex: 1, minHeight: 200, backgroundColor: Colors.transparent },
  gone: { marginTop: 24 },
});

/** Stands for a record that is on its way, could not be loaded or is gone. */
export const RecordPlace = withMemo(({ load }: { load: LoadedRecord }) => {
  if (load.isGone)
    return (
      <ContentNotAvailable content={t('common.content.gone.description')} containerStyle={styles.gone} />
    );
  if (load.hasFailed) return <PagesFailure isOffline={load.isOffline} onRetry={load.ON_RETRY} />;
  return <Loading isLoading style={styles.loading} />;
});
