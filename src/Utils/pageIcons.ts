import { LOCATION_TYPE } from '@/Config/places';

const icons = new Map<string | null | undefined, string>([
  [LOCATION_TYPE.FOOD, 'chef-hat'],
  [LOCATION_TYPE.STAY, 'buildings'],
  [LOCATION_TYPE.TOUR, 'tour'],
  [LOCATION_TYPE.DRINK, 'tea-cup'],
]);

/** Glyph of the icon font for a kind of place. */
export const getIconPageByPageType = (locationType?: string | null) => icons.get(locationType) ?? 'food';
