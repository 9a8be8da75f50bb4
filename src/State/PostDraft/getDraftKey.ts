import { SHOW_ON_MODE, type POST_TYPE } from '@/Config/posts';

import { getPlaceKey } from '../Location/kinds';
import { getPostSubject } from '../Post/attempts';
import type { DraftLocation } from './slice';

type Subject = {
  postIdEdit?: number;
  postType?: POST_TYPE;
  showOnMode?: SHOW_ON_MODE;
  location?: DraftLocation;
  dataPlan?: { id: number };
};

/** Tells what is being written: the change of a post, or a new one of this kind about this place or plan. */
export const getDraftKey = ({ postIdEdit, postType, showOnMode, location, dataPlan }: Subject) => {
  if (postIdEdit) return getPostSubject(postIdEdit);
  const { keyId, id } = getPlaceKey(location);
  const about = dataPlan?.id ?? (location && `${keyId}-${id ?? location.storeId ?? location.transportId}`);
  // A post for the profile has a draft of its own: there the user also chooses who may see it.
  const place = showOnMode === SHOW_ON_MODE.PROFILE && showOnMode;
  return [postType, about, place].filter(Boolean).join('-');
};
