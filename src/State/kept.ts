import type { Reducer } from '@reduxjs/toolkit';

import { keepCountries } from './HomeSearch/slice';
import { keepPublicPlaces } from './LocationStore/slice';
import { keepPublicPosts } from './Post/publicPosts';
import { ProfileActions } from './Profile/actions';
import type { Owned } from './persistence';
import { keepKnownUsers } from './Profile/knownUsers';
import type { RootState } from './reducers';
import { keepPublicVouchers } from './Voucher/slice';

type Keep<State> = { [Name in keyof State]?: (slice: State[Name]) => Partial<State[Name]> };

const members =
  <Name extends string>(...names: Name[]) =>
  <Slice extends Record<Name, unknown>>(slice: Slice) =>
    Object.fromEntries(names.map((name) => [name, slice[name]])) as Pick<Slice, Name>;

/**
 * All that the next user of this phone finds: every member that is not named here, of every domain, begins
 * anew when a user leaves. Public records stay without the marks of the one who left.
 */
const kept: Keep<RootState> = {
  startup: members('shouldShowMeteor', 'renderedFirstTime', 'showOnboarding'),
  navigation: members('activeTabBarBottom'),
  setting: members('userColorScheme', 'locationDetailSwipeGuideVisible'),
  language: members('language'),
  // Whether videos are heard is chosen for the phone; how far somebody has watched them is theirs.
  backUpUserAction: ({ videoPlaybacks: { isMuted } }) => ({ videoPlaybacks: { isMuted, lastPlayTimes: {} } }),
  generalInformation: members(
    'currencyList',
    'currencyIdDefault',
    'exchangeRateJson',
    'measurementList',
    'areaJson',
  ),
  homeSearch: keepCountries,
  profile: keepKnownUsers,
  post: keepPublicPosts,
  locationStore: keepPublicPlaces,
  dishStore: members('dishJson', 'foodListByDish'),
  voucher: keepPublicVouchers,
};

/** What a slice with a record of its own notes in itself; without it nothing more would be stored. */
const storageNote = (slice: object) => ('_persist' in slice ? { _persist: slice._persist } : undefined);

/** Whether somebody else left without a log-out: the record that named them has been lost, and others have not. */
const holdsAnother = (state: RootState, userId: number) =>
  Object.values<object>(state).some((slice) => ((slice as Owned).owner ?? userId) !== userId);

/** Empties the state when a user leaves or another one comes, before the slices see it. */
export const forgetFormerUser =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    const isLeft =
      ProfileActions.logout.match(action) ||
      (!!state && ProfileActions.login.match(action) && holdsAnother(state, action.payload.currentUser.id));
    if (!state || !isLeft) return reducer(state, action);
    const fresh = reducer(undefined, { type: 'forgetFormerUser' });
    const keepOf = kept as Record<string, ((slice: object) => object) | undefined>;
    const slices = Object.entries(state as Record<string, object>).map(([name, slice]) => [
      name,
      { ...fresh[name as keyof RootState], ...keepOf[name]?.(slice), ...storageNote(slice) },
    ]);
    return reducer(Object.fromEntries(slices) as RootState, action);
  };
