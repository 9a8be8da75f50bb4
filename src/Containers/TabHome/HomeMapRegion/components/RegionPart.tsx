/*
 * Picks the component for one section of a region's page by its id and hands it the data it needs.
 * The region and the spa list come from useRegionContent by way of the page, while posts, stores
 * and the weather get no list here, just the adId. The four top lists share TopPart, which looks
 * up its texts and fields in TOP_SECTIONS.
 */
import { EventFestival } from '@/Containers/TabHome/components/EventFestival';
import { Goods } from '@/Containers/TabHome/components/Goods';
import { Note } from '@/Containers/TabHome/components/Note';
import { PostList } from '@/Containers/TabHome/components/PostList';
import { Spa } from '@/Containers/TabHome/components/Spa';
import { Store } from '@/Containers/TabHome/components/Store';
import { SuggestionPlan } from '@/Containers/TabHome/components/SuggestionPlan';
import { TopList } from '@/Containers/TabHome/components/TopList';
import { Transport } from '@/Containers/TabHome/components/Transport';
import { Weather } from '@/Containers/TabHome/components/Weather';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';

import { TOP_SECTIONS, type REGION_CATEGORY_ID, type TopSectionId } from '../sections';
import type { useRegionContent } from '../useRegionContent';

type Props = Pick<ReturnType<typeof useRegionContent>, 'region' | 'spaList'> & {
  adId: number;
  id: REGION_CATEGORY_ID;
};

const SHOWN_TOPS = 4;
const SHOWN = 10;

/**
 * `key` names both the list and its description in the region: for a key `x` these are `region.x`
 * and `region.xDescription`.
 */
const TopPart = withMemo(({ adId, id, region }: Props & { id: TopSectionId }) => {
  const { key, type, title } = TOP_SECTIONS[id];
  // Both screens that can be opened from here get these parameters; the detail screen gets topId
  // and topTitle as well.
  const list = { adId, type, pageTitle: title };
  return (
    <TopList
      title={title}
      description={region[`${key}Description`]}
      data={region[key]?.slice(0, SHOWN_TOPS)}
      seeMore
      onSeeMore={() => push(ROUTE_NAME.HOME_MAP_TOP_MORE, list)}
      onPressTop={(topId, topTitle) => push(ROUTE_NAME.HOME_MAP_TOP_DETAIL, { ...list, topId, topTitle })}
    />
  );
});

/** One section of the page of a region; without anything to show it takes no room. */
export const RegionPart = withMemo((props: Props) => {
  const { adId, id, region, spaList } = props;
  // The defaults stand in for undefined only, not for null.
  const { provinceName, plan = [], event = [], transport = [], goods = [] } = region;
  switch (id) {
    case 'TOP_SPA':
      return <Spa adId={adId} data={spaList.slice(0, SHOWN)} />;
    case 'POST':
      return <PostList adId={adId} />;
    case 'SUGGESTION_PLAN':
      return <SuggestionPlan data={plan.slice(0, SHOWN)} provinceName={provinceName} />;
    case 'EVENT':
      return <EventFestival adId={adId} data={event} description={region.eventFestivalDescription} />;
    case 'TRANSPORT':
      return <Transport adId={adId} data={transport} areaName={provinceName} />;
    case 'STORE':
      return <Store adId={adId} description={region.storeDescription} />;
    case 'GOODS':
      return <Goods adId={adId} data={goods.slice(0, SHOWN)} description={region.goodsDescription} />;
    case 'WEATHER':
      return <Weather adId={adId} />;
    case 'NOTE':
      return <Note data={region.note} provinceName={provinceName} />;
    default:
      // Only the four top ids are left here, which is what lets `id` pass as a TopSectionId. It is
      // given again after the spread because `props.id` still has the wide type. A new id without
      // a case of its own fails the type check at this point.
      return <TopPart {...props} id={id} />;
  }
});
