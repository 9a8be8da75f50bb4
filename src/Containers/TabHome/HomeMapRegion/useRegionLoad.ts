import { CALENDAR_FORMAT_DATE } from '@/Config/dates';
import { useRecord } from '@/HOOK/useRecord';
import { dayjs } from '@/Utils/dayjs';

import type { RegionParams } from '../openRegion';
import type { Props } from '.';

const FORECAST_DAYS = 2;

/** Asks for everything that the page of a region shows. */
export const useRegionLoad = (props: Props, { adId, provinceName, initRegion }: RegionParams) =>
  useRecord(adId, (callback) => {
    props.getRegionData({ adId, provinceName, callback });
    props.getSpaList({ adId });
    props.getExperiences({ adId });
    props.getStoreList({ adId });
    if (!initRegion) return;
    const today = dayjs();
    props.getWeatherData({
      adId,
      latitude: initRegion.latitude,
      longitude: initRegion.longitude,
      startDate: today.format(CALENDAR_FORMAT_DATE),
      endDate: today.add(FORECAST_DAYS, 'day').format(CALENDAR_FORMAT_DATE),
    });
  });
