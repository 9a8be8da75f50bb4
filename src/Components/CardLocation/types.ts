import type { PictureInput } from '@/Components/KivImage';
import type { PlaceIds } from '@/State/Location';

/**
 * What cards and maps read of a place. Whatever else a record holds goes along with it to the screens that they
 * open. `id` is the record's own, such as that of a visit: places are told apart by kind and kind's id.
 */
export type PlaceRecord = PlaceIds & {
  id?: number;
  locationType?: string | null;
  name?: string | null;
  picture?: PictureInput;
  pictureBlur?: PictureInput;
  /** Width by height of the picture. */
  aspectRatio?: number;
  averagePoint?: number | null;
  totalReview?: number | null;
  minPrice?: number | null;
  maxPrice?: number | null;
  currencyId?: number | null;
  isFree?: boolean | null;
  address?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  blocked?: boolean;
  isSaved?: boolean;
  isVisited?: boolean;
  isBookmarked?: boolean;
  /** Its position in the page that brought it. */
  indexAnimation?: number;
};
