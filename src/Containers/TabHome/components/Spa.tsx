/*
 * Shows a region's spas as a horizontal strip with a link to the full list, or nothing when there
 * are none. The rows carry little more than ids; each SpaItem looks up its own record.
 */
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { KivStyleSheet, Metrics } from '@/Themes';

import { RegionSection } from './RegionSection';
import { SpaItem } from './SpaItem';

/**
 * Cards take 0.6 of the screen's width, so part of the next one shows and hints at scrolling.
 */
const styles = KivStyleSheet.create({ frame: { _width: Metrics.screenWidth * 0.6 } });

type Props = { adId: number; data: readonly { id: number; indexAnimation?: number }[] };

/** Where to rest. */
export const Spa = withMemo(({ adId, data }: Props) =>
  data.length > 0 ? (
    <RegionSection
      title={t('common.spa.massage')}
      onSeeMore={() => push(ROUTE_NAME.HOME_MAP_SPA_LIST_MORE, { adId })}
    >
      <ScrollHorizontalCard
        data={data}
        cardWrapperStyle={styles.frame}
        renderItem={(spa) => <SpaItem data={spa} />}
      />
    </RegionSection>
  ) : null,
);
