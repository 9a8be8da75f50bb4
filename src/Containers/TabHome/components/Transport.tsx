/*
 * Offers the kinds of transport for a region; choosing one opens the transport list with that kind
 * and the adId. No current choice is passed down, so neither kind is marked here.
 */
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { KivStyleSheet } from '@/Themes';

import { RegionSection } from './RegionSection';
import { TransportTypes } from './TransportTypes';

const styles = KivStyleSheet.create({ types: { marginHorizontal: 12 } });

/**
 * Only the length of data matters: an empty list hides the section, and the rows themselves are
 * not shown.
 */
type Props = { adId: number; data: readonly object[]; areaName?: string };

/** The ways to a region and around in it. */
export const Transport = withMemo(({ adId, data, areaName }: Props) =>
  data.length > 0 ? (
    <RegionSection title={t('home.search.by.region.transport.bottom.sheet')}>
      <TransportTypes
        areaName={areaName}
        containerStyle={styles.types}
        onSelectTransportType={(selectedTransportType) =>
          push(ROUTE_NAME.HOME_MAP_TRANSPORT_LIST, { selectedTransportType, adId })
        }
      />
    </RegionSection>
  ) : null,
);
