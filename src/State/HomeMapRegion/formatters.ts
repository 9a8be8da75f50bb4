import { weakMapMemoize } from '@reduxjs/toolkit';

import { LOCATION_KEY, LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import { WEATHER_DATA_CODE } from '@/Config/weather';
import type { ItemOf, ServerRegion, ServerTopList } from '@/Services/documents';
import type { ServerWeather } from '@/Services/rest/weather';
import { mapV2 } from '@/Utils/lists';

import { formatEventList } from '../Event/formatters';
import { noEntries } from '../keyedList';
import type { LocationListEntry, LocationRecord } from '../Location/records';
import { formatTopPlace } from '../Location/suggestions';
import { formatPicture } from '../picture';
import { formatSuggestedPlans } from '../Plan/formatters';
import { formatTransportList } from '../Transport/formatters';

/** A top list as a tile: with its own picture, or else that of its first place. */
export const formatTopToSimpleCard = ({ id, name, mediaContents, data }: ServerTopList) => {
  const { picture, pictureBlur } = formatPicture(mediaContents ?? data?.[0]?.mediaContents);
  return { id, name, picture, pictureBlur };
};
export type TopSimpleCard = ReturnType<typeof formatTopToSimpleCard>;

export const formatGoodsToCardSimple = (goods: ItemOf<ServerRegion['goods']>) => {
  const { id, name, minPrice, maxPrice, currencyId, measurementId, mediaContents } = goods;
  const { picture, pictureBlur } = formatPicture(mediaContents);
  return { id, name, minPrice, maxPrice, currencyId, measurementId, picture, pictureBlur };
};
export type GoodsSimpleCard = ReturnType<typeof formatGoodsToCardSimple>;

/** What the page of a region shows. Its events, transports and plans go to their own domains. */
export const formatRegionData = (region: ServerRegion) => {
  const { where, drink, food, stay, event, transport, goods, plan, ...texts } = region;
  const { eventList, eventJson } = formatEventList(event);
  const { transportList, transportJson } = formatTransportList(transport);
  const { planList, planJson } = formatSuggestedPlans(plan);
  return {
    ...texts,
    where: mapV2(where, formatTopToSimpleCard),
    drink: mapV2(drink, formatTopToSimpleCard),
    food: mapV2(food, formatTopToSimpleCard),
    stay: mapV2(stay, formatTopToSimpleCard),
    event: eventList,
    eventFestivalJson: eventJson,
    transport: transportList,
    transportJson,
    plan: planList,
    planJson,
    goods: mapV2(goods, formatGoodsToCardSimple),
  };
};
export type RegionRecord = ReturnType<typeof formatRegionData>;

/** Places have top lists of these kinds. */
type Tops = Pick<ServerRegion, 'where' | 'drink' | 'food' | 'stay'>;

/** The places of all top lists, and what each list keeps of them. */
export const formatTopDetailList = (region: Tops) => {
  const locationByTopId: Record<number, LocationListEntry[]> = {};
  const formatKind = (lists: ServerTopList[] | null, locationType: MAIN_LOCATION_TYPE) => {
    const places: Record<number, LocationRecord> = {};
    for (const list of mapV2(lists, (each) => each))
      locationByTopId[list.id] = mapV2(list.data, (place, indexAnimation) => {
        places[place.id] = formatTopPlace(place, locationType);
        return { id: place.id, [LOCATION_KEY_ID[locationType]]: place.id, locationType, indexAnimation };
      });
    return places;
  };
  const locationJson = {
    WHERE: formatKind(region.where, 'WHERE'),
    DRINK: formatKind(region.drink, 'DRINK'),
    FOOD: formatKind(region.food, 'FOOD'),
    STAY: formatKind(region.stay, 'STAY'),
  };
  return { locationJson, locationByTopId };
};

/** The same answer for the same region, so that nothing is drawn anew for it. */
export const getTopListDataByLocationType = weakMapMemoize(
  (region: Partial<RegionRecord>, locationType: MAIN_LOCATION_TYPE) => {
    const key = LOCATION_KEY[locationType];
    if (key === LOCATION_KEY.SPA) return { topList: noEntries, topListDescription: '' };
    return { topList: region[key] ?? noEntries, topListDescription: region[`${key}Description`] ?? '' };
  },
);

/** The forecast may know only some of a day's numbers. */
const joinUnit = (value: number | null | undefined, unit = '') =>
  typeof value === 'number' ? `${value} ${unit}`.trim() : '–';

/** One row for each day; a kind of weather that the app doesn't know has no text and no picture. */
export const formatWeatherData = ({ daily, daily_units: units }: ServerWeather) =>
  mapV2(daily?.time, (name, day) => {
    const { TITLE: title, IMAGE: image } = WEATHER_DATA_CODE[daily.weathercode[day]!] ?? {};
    const degrees = units?.apparent_temperature_max;
    return {
      /** "2026-03-05" */
      name,
      temperatureMax: joinUnit(daily.apparent_temperature_max[day], degrees),
      temperatureMin: joinUnit(daily.apparent_temperature_min[day], degrees),
      windSpeed: joinUnit(daily.windspeed_10m_max[day], units?.windspeed_10m_max),
      title,
      image,
    };
  });
export type WeatherDayRow = ReturnType<typeof formatWeatherData>[number];
