/*
 * Builds the row of chips for the visited map and filters places by the chosen one. The tab id
 * joins the two halves: getTabs puts it on a chip, and selectTab compares it with the key of a
 * place's location type. The map's pins and the list's rows both pass through selectTab, so they
 * show the same kind.
 */
import type { Category } from '@/Components/ListCategory';
import { MY_MAP_TAB } from '@/Config/placeLists';
import { t } from '@/Locales';
import { getKeyLocationType } from '@/State/Location';

/** How many places somebody has been to, by kind, and in how many countries. */
export type VisitCounts = Record<
  'countAll' | 'countWhere' | 'countDrink' | 'countFood' | 'countStay' | 'countSpa' | 'countCountry',
  number
>;

const { ALL, WHERE, DRINK, FOOD, STAY, SPA } = MY_MAP_TAB;

/**
 * The chip shows just an icon and the number, so the name goes into the label for screen readers:
 * the name "Hotel" with a count of 3 is read as "Hotel: 3".
 */
const ofKind = (id: MY_MAP_TAB, iconName: string, name: string, count: number) => ({
  id,
  iconName,
  title: count,
  accessibilityLabel: `${name}: ${count}`,
});

export const getTabs = (counts: VisitCounts): Category<MY_MAP_TAB>[] => [
  { id: ALL, title: 'common.all.num', counter: counts.countAll },
  ofKind(WHERE, 'map', t('common.site'), counts.countWhere),
  ofKind(DRINK, 'tea-cup', t('common.drink'), counts.countDrink),
  ofKind(FOOD, 'chef-hat', t('common.restaurant'), counts.countFood),
  ofKind(STAY, 'buildings', t('common.hotel'), counts.countStay),
  ofKind(SPA, 'leaf', t('common.spa.massage'), counts.countSpa),
];

/**
 * ALL hands back the very array it was given; another tab gets a new array on each call, so
 * callers that need a stable one have to memoize it.
 */
export const selectTab = <Place extends object>(places: readonly Place[], tab: MY_MAP_TAB) =>
  tab === ALL ? places : places.filter((place) => getKeyLocationType(place).key === tab);
