import { configureStore } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';

import { connectSession } from '@/Services/session';
import { setStoreHandle } from '@/Utils/storeHandle';

import { LanguageSelectors } from './Language';
import { persistRoot } from './persistence';
import { ProfileActions } from './Profile';
import { reducers } from './reducers';

/** The slices that are kept whole in the root record. */
const whitelist = [
  'profile',
  'startup',
  'mediaPicker',
  'cache',
  'generalInformation',
  'recentSearch',
  'backgroundDefault',
  'locationStore',
] as const;

/** Builds the one store, starts reading the stored state and all effect routines. */
export const createStore = () => {
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: persistRoot([...whitelist], reducers),
    // Requests carry callbacks, and the stored state is too large to be walked after every action.
    middleware: (standard) =>
      standard({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(sagas),
  });
  const persistor = persistStore(store);

  // The app may be closed right after a sign-in or a log-out: the tokens do not wait for their turn.
  let token = '';
  store.subscribe(() => {
    const { profile } = store.getState();
    if (profile.token === token) return;
    token = profile.token;
    // Otherwise it has just been read, and writing all state anew would hold up the first screen.
    if (persistor.getState().bootstrapped) void persistor.flush();
  });

  setStoreHandle(store);
  connectSession({
    getTokens: () => store.getState().profile,
    getLanguage: () => LanguageSelectors.selectLanguage(store.getState()),
    saveTokens: (tokens) => store.dispatch(ProfileActions.renewAccessTokenSuccess(tokens)),
    signOut: () => store.dispatch(ProfileActions.logout()),
  });
  const effectsStarted = import('./effects').then(({ startEffects }) => startEffects(sagas));
  return { store, persistor, effectsStarted };
};
