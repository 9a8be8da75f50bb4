import { useMemo } from 'react';

import { checkIsThere } from '@/Constants/lists';
import { useAppSelector } from '@/HOOK/useAppStore';
import { HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { SpaSelectors } from '@/State/Spa';
import { StoreSelectors } from '@/State/Store';

import { CATEGORIES, type REGION_CATEGORY_ID } from './sections';

/** All that is known of a region, and the categories of which it has something. */
export const useRegionContent = (adId: number) => {
  const region = useAppSelector(HomeMapRegionSelectors.selectRegionData(adId));
  const weather = useAppSelector(HomeMapRegionSelectors.selectRegionWeatherData(adId));
  const posts = useAppSelector(HomeMapRegionSelectors.selectFascinatingExperienceListByAdId(adId));
  const spas = useAppSelector(SpaSelectors.selectSpaList(adId));
  const spaList = useMemo(() => spas.filter(checkIsThere), [spas]);
  const storeList = useAppSelector(StoreSelectors.selectStoreList(adId));
  const categories = useMemo(() => {
    const content: Record<REGION_CATEGORY_ID, { length: number } | null | undefined> = {
      TOP_WHERE: region.where,
      TOP_STAY: region.stay,
      TOP_FOOD: region.food,
      TOP_DRINK: region.drink,
      TOP_SPA: spaList,
      POST: posts,
      SUGGESTION_PLAN: region.plan,
      EVENT: region.event,
      TRANSPORT: region.transport,
      STORE: storeList,
      GOODS: region.goods,
      WEATHER: weather,
      NOTE: region.note,
    };
    return CATEGORIES.filter(({ id }) => !!content[id]?.length);
  }, [region, weather, posts, spaList, storeList]);
  /** Until then nothing but its name is there. */
  const isKnown = !!region.where;
  return { region, spaList, categories, isKnown };
};
