/*
 * Defines the sections of a region's page: their ids, the chip of each and the extra data of the
 * four top lists. CalloutByRegion draws its sections in the order of CATEGORIES, so moving an
 * entry there moves the section too. The `satisfies` check rejects an unknown id in that list but
 * doesn't notice one that is left out, so an id added to REGION_CATEGORY_ID alone gets neither
 * chip nor section.
 */
import { LOCATION_KEY, MAIN_LOCATION_TYPE } from '@/Config/places';
import type { ValueOf } from '@/Config/valueOf';

/** What a region offers, in the order of its page. */
export const REGION_CATEGORY_ID = {
  TOP_WHERE: 'TOP_WHERE',
  TOP_STAY: 'TOP_STAY',
  TOP_FOOD: 'TOP_FOOD',
  TOP_DRINK: 'TOP_DRINK',
  TOP_SPA: 'TOP_SPA',
  POST: 'POST',
  SUGGESTION_PLAN: 'SUGGESTION_PLAN',
  EVENT: 'EVENT',
  TRANSPORT: 'TRANSPORT',
  STORE: 'STORE',
  GOODS: 'GOODS',
  WEATHER: 'WEATHER',
  NOTE: 'NOTE',
} as const;
/**
 * Shares its name with the object above: one import serves as value and as type.
 */
export type REGION_CATEGORY_ID = ValueOf<typeof REGION_CATEGORY_ID>;

/** The chips over the page. */
export const CATEGORIES = [
  { id: 'TOP_WHERE', title: 'home.search.by.region.category.item.site', iconName: 'pin-outline' },
  { id: 'TOP_STAY', title: 'home.search.by.region.category.item.hotel', iconName: 'buildings-outline' },
  { id: 'TOP_FOOD', title: 'home.search.by.region.category.item.restaurant', iconName: 'chef-hat-outline' },
  { id: 'TOP_DRINK', title: 'home.search.by.region.category.item.drink', iconName: 'tea-cup-outline' },
  { id: 'TOP_SPA', title: 'home.search.by.region.category.item.spa', iconName: 'leaf-outline' },
  { id: 'POST', title: 'home.search.by.region.category.item.experiences', iconName: 'book-outline' },
  { id: 'SUGGESTION_PLAN', title: 'home.search.by.region.category.item.plans', iconName: 'calendar-outline' },
  { id: 'EVENT', title: 'home.search.by.region.category.item.event.festival', iconName: 'confetti-outline' },
  { id: 'TRANSPORT', title: 'home.search.by.region.category.item.transport', iconName: 'bus-outline' },
  { id: 'STORE', title: 'home.search.by.region.category.item.store', iconName: 'shop-2-outline' },
  { id: 'GOODS', title: 'home.search.by.region.category.item.price', iconName: 'tag-price-outline' },
  { id: 'WEATHER', title: 'home.search.by.region.category.item.weather', iconName: 'cloud-sun-outline' },
  { id: 'NOTE', title: 'home.search.by.region.category.item.note', iconName: 'lightbulb-bolt-outline' },
] as const satisfies readonly { id: REGION_CATEGORY_ID; title: string; iconName: string }[];

/** The four kinds that have top lists. */
export const TOP_SECTIONS = {
  TOP_WHERE: { key: LOCATION_KEY.WHERE, type: MAIN_LOCATION_TYPE.WHERE, title: 'home.map.top.where' },
  TOP_STAY: { key: LOCATION_KEY.STAY, type: MAIN_LOCATION_TYPE.STAY, title: 'home.map.top.stay' },
  TOP_FOOD: { key: LOCATION_KEY.FOOD, type: MAIN_LOCATION_TYPE.FOOD, title: 'home.map.top.food' },
  TOP_DRINK: { key: LOCATION_KEY.DRINK, type: MAIN_LOCATION_TYPE.DRINK, title: 'home.map.top.drink' },
} as const;
/**
 * TopPart accepts only these ids. A fifth entry in TOP_SECTIONS widens the type, and RegionPart
 * then lets that id fall through to its default case.
 */
export type TopSectionId = keyof typeof TOP_SECTIONS;
