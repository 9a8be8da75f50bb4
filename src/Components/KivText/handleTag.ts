/*
 * Turns the first mention in a text into a navigation: the current user's own id leads to the
 * profile tab, another user's to a pushed profile, a known place key to the location screen.
 */
import { LOCATION_KEY } from '@/Config/places';
import { navigate, push, ROUTE_NAME } from '@/Navigation/service';
import { getCurrentUserId } from '@/Utils/currentUser';
import { getFirstMentionedObject } from '@/Utils/mentions';

const PLACE_KEYS = Object.values(LOCATION_KEY).map((key) => `${key}Id`);

const openUser = (userId: number) => {
  if (userId === getCurrentUserId())
    navigate(ROUTE_NAME.TAB_PROFILE, { screen: ROUTE_NAME.PROFILE, params: { userId } });
  else push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true });
};

/** Opens the user or the place that the text mentions first; does nothing without a readable mention. */
export const handleTag = (text: string) => {
  const { type: key, value: id } = getFirstMentionedObject(text);
  if (id <= 0) return;
  if (key === 'userId') openUser(id);
  else if (PLACE_KEYS.includes(key)) {
    // `whereId` becomes `WHEREID` and then `WHERE`, while the id itself travels under the
    // unchanged key.
    const locationType = key.toUpperCase().replace('ID', '');
    push(ROUTE_NAME.LOCATION_DETAIL, { data: { locationType, [key]: id } });
  }
};
