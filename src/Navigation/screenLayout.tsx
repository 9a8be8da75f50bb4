import type { createStackNavigator } from '@react-navigation/stack';
import { Fragment, type ReactElement } from 'react';

export type Navigator = ReturnType<typeof createStackNavigator>;

type Params = Record<string, unknown>;

/** What pickers change about themselves, and where an open post began. */
const OWN_PARAMS = ['albumId', 'selectedAlbumId', 'targetCommentId', 'targetChildCommentId'];
/** Records that name what a screen is about. The other ones hold functions, lists and animated values. */
const SUBJECTS = ['data', 'location', 'coordinates', 'message', 'post'];

const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number';
const listIds = (record: unknown) =>
  Object.entries((record ?? {}) as Params).filter(([name]) => /^id$|Id$|itude$/.test(name));

/** What a screen shows, as far as its parameters tell: the post, place, region, conversation or search. */
const describe = (params: Params = {}) => {
  // A navigator's own parameters say where in it to go.
  if (params.screen) return '';
  const own = Object.entries(params).filter(([name]) => !OWN_PARAMS.includes(name));
  const ofSubjects = SUBJECTS.flatMap((name) => listIds(params[name]));
  return [...own, ...ofSubjects]
    .filter(([, value]) => isPlain(value))
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
};

/**
 * Around each screen. One that comes back to show something else begins anew, so that no screen has to mind a
 * change of its parameters; flags, such as that of the tab bar, change nothing.
 */
export const screenLayout = ({ children, route }: { children: ReactElement; route: { params?: object } }) => (
  <Fragment key={describe(route.params as Params)}>{children}</Fragment>
);
