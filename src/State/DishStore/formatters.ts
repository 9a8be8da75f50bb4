/*
 * Turns server dishes and the places serving them into the shapes that the stores hold. Places are
 * split into a light list and a table of full records, so that a list names places without copying
 * them.
 */
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { ServerDish, ServerFullFood } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { mapV2 } from '@/Utils/lists';

import { partRecords } from '../keyedList';
import { formatLocationDetail } from '../Location/detail';
import { formatMedia } from '../Post/media';

export const formatDishDetail = (dish: ServerDish) => {
  // The first media supplies both pictures; a dish without media passes undefined.
  const { urlBackground, urlBlur } = getImageFromMediaContent(dish.mediaContents?.[0]);
  return {
    ...dish,
    medias: formatMedia(dish.mediaContents),
    picture: urlBackground,
    pictureBlur: urlBlur,
  };
};
export type DishRecord = ReturnType<typeof formatDishDetail>;

/** The places to eat that serve a dish. */
export const formatFoodByDish = (places?: readonly ServerFullFood[] | null) => {
  const { list, json } = partRecords(
    mapV2(places, (place) => formatLocationDetail(place, MAIN_LOCATION_TYPE.FOOD)),
  );
  // The entry's id is repeated as foodId, and the table is filed under FOOD, the kind the places
  // were formatted with.
  return {
    locationList: list.map((entry) => ({ ...entry, foodId: entry.id })),
    locationJson: { FOOD: json },
  };
};
