import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { useColors } from '@/HOOK/useColors';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import type { PagesPartProps } from './types';
import { drawPart } from './drawPart';
import { PagesFailure } from './PagesFailure';
import { styles } from './styles';

function State({ pages, LoadingView }: PagesPartProps) {
  const { gray } = useColors();
  if (pages.rows.length === 0) return null;
  if (pages.hasFailed)
    return <PagesFailure isOffline={pages.isOffline} onRetry={pages.ON_RETRY} isBelowRows />;
  if (pages.isLoadingMore) return LoadingView ?? <Loading isLoading style={styles.loading} />;
  if (!pages.isAtEnd) return null;
  return (
    <KivText type={TEXT_TYPE.TIPS_2} color={gray} style={styles.end}>
      {t('common.list.end')}
    </KivText>
  );
}

/** Below the rows: how the next page is doing. */
export const PagesFoot = (props: PagesPartProps) => (
  <>
    <State {...props} />
    {drawPart(props.Part)}
  </>
);
