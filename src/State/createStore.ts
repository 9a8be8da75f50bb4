import type { ApolloClient } from '@apollo/client';
// By this name: the build loses it from `redux-saga`.
import { stdChannel } from '@redux-saga/core';
import { configureStore, isAnyOf, type Action, type Middleware } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';

import { connectSession, session } from '@/Services/session';
import { loadPatiently } from '@/Utils/loadPatiently';
import { setStoreHandle } from '@/Utils/storeHandle';

import { keepRecent, type Bounds } from './boundedStorage';
import { LanguageSelectors } from './Language';
import { storedPlaces } from './LocationStore/slice';
import { storedAlbums } from './MediaPicker/slice';
import { describeOwn } from './Message/storedMessages';
import { GATHERING, persistRoot } from './persistence';
import { ProfileActions } from './Profile';
import { storedProfile } from './Profile/storedProfile';
import { reducers, type RootState } from './reducers';
import { leaveStoredState } from './storedRecords';

/**
 * The slices that are kept whole in the root record. Any change in one of them writes all, tokens included:
 * what grows in them has a bound.
 */
const stored: { [Name in keyof RootState]?: Bounds<RootState[Name]> } = {
  profile: storedProfile,
  startup: {},
  mediaPicker: storedAlbums,
  cache: { jsonPreviewLink: keepRecent(100) },
  generalInformation: { areaJson: keepRecent(10) },
  recentSearch: {},
  backgroundDefault: {},
  locationStore: storedPlaces,
};

const changesSession = isAnyOf(ProfileActions.login, ProfileActions.logout);
const changesTokens = isAnyOf(changesSession, ProfileActions.renewAccessTokenSuccess);

/** Builds the one store and starts reading the stored state. */
export const createStore = () => {
  const channel = stdChannel<Action>();
  const { put } = channel;
  const early: Action[] = [];
  channel.put = (action) => void early.push(action);
  const sagas = createSagaMiddleware({ channel });
  /** The app may be closed right after a sign-in or a log-out: the tokens do not wait for their turn. */
  const storeTokens: Middleware = () => (next) => (action) => {
    const result = next(action);
    if (changesSession(action)) {
      leaveStoredState();
      session.change();
    }
    if (changesTokens(action)) void persistor.flush();
    return result;
  };
  const store = configureStore({
    reducer: persistRoot(stored, reducers),
    // Requests carry callbacks, and the stored state is too large to be walked after every action.
    middleware: (standard) =>
      standard({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(storeTokens, sagas),
  });
  const persistor = persistStore(store);

  /**
   * Caches take their time to be stored. The posts that the next launch opens with must not come after its feeds, and
   * what the user has written in the chat would be lost.
   */
  const getUrgent = ({ post, message }: RootState) => [post.feedTops, describeOwn(message)];
  let urgent = getUrgent(store.getState());
  let writing: ReturnType<typeof setTimeout> | undefined;
  const write = () => {
    writing = undefined;
    void persistor.flush();
  };
  store.subscribe(() => {
    const former = urgent;
    urgent = getUrgent(store.getState());
    if (urgent.some((part, place) => part !== former[place])) writing ??= setTimeout(write, GATHERING);
  });

  setStoreHandle(store);
  connectSession({
    getTokens: () => store.getState().profile,
    getLanguage: () => LanguageSelectors.selectLanguage(store.getState()),
    saveTokens: (tokens) => store.dispatch(ProfileActions.renewAccessTokenSuccess(tokens)),
    signOut: () => store.dispatch(ProfileActions.logout()),
  });

  let starting: Promise<ApolloClient> | undefined;
  /** Loads and starts all routines, once. What was asked for before has waited for them. */
  const startEffects = () => {
    starting ??= loadPatiently(() => import('./effects')).then(
      (effects) => {
        channel.put = put;
        const client = effects.startEffects(sagas);
        early.splice(0).forEach(put);
        return client;
      },
      (error: Error) => {
        starting = undefined;
        throw error;
      },
    );
    return starting;
  };
  return { store, persistor, startEffects };
};
