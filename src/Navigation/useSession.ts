import { useEffect, useRef } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHasInternet } from '@/HOOK/useHasInternet';
import { AuthService } from '@/Services/logout';
import { loadMessageService, MessageActions } from '@/State/Message';
import { ProfileActions, ProfileSelectors, type BlockInfo } from '@/State/Profile';
import { StartupActions, StartupSelectors } from '@/State/Startup';
import { endAllAttempts } from '@/Utils/retryOffers';

import { navigationRef, RequireLoginService, ROUTE_NAME } from './service';

/** Gives everybody who finds out that the session has ended the way to end it here, and starts the app's data. */
export const useStartup = () => {
  const dispatch = useAppDispatch();
  const isLost = useHasInternet() === false;
  const isRestored = useAppSelector(StartupSelectors.selectIsRestored);
  useEffect(() => {
    AuthService.logout = (reason) => void dispatch(ProfileActions.logout(reason as BlockInfo | undefined));
  }, [dispatch]);
  // Again when a lost line is back: without currencies, for instance, no price can be entered. And when the stored
  // state comes late, for whoever turns out to be signed in.
  useEffect(() => {
    if (!isLost) dispatch(StartupActions.startup());
    // oxlint-disable-next-line react/exhaustive-deps
  }, [dispatch, isLost, isRestored]);
};

/** Keeps the chat of whoever is signed in connected, and its list up to date. */
export const useChatConnection = (logged: boolean) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!logged) return undefined;
    let chat: Awaited<ReturnType<typeof loadMessageService>> | undefined;
    let hasLeft = false;
    const connect = async () => {
      chat ??= await loadMessageService();
      if (!hasLeft) chat.initSocket();
    };
    const refresh = () =>
      lifecycle.nextFrame(() => {
        if (hasLeft) return;
        dispatch(MessageActions.getConversationsRequest({}));
        // Without a line there may be no code to load: the next time will do.
        connect().catch(() => undefined);
      });
    const stop = lifecycle.onState((state) => state === 'active' && refresh());
    refresh();
    return () => {
      hasLeft = true;
      stop();
      chat?.clearSocket();
    };
  }, [dispatch, logged]);
};

/** Opens the screen that a guest wanted when they were asked to sign in. */
export const useGoingOnAfterSignIn = (logged: boolean) => {
  const wasLogged = useRef(logged);
  useEffect(() => {
    const hasCome = !wasLogged.current && logged;
    wasLogged.current = logged;
    // The forms for signing in go first.
    return hasCome ? lifecycle.nextFrame(RequireLoginService.goOn) : undefined;
  }, [logged]);
};

const home = { name: ROUTE_NAME.MAIN };
const login = { name: ROUTE_NAME.AUTHENTICATION, params: { screen: ROUTE_NAME.LOGIN } };

/** A sign-out closes the open screens of all tabs. Whose account is blocked reads so on the log-in screen. */
export const useClosingAtSignOut = (logged: boolean) => {
  const wasLogged = useRef(logged);
  const isBlocked = useDataToRef(useAppSelector(ProfileSelectors.selectBlockInfo)?.isBlocked);
  useEffect(() => {
    const hasLeft = wasLogged.current && !logged;
    wasLogged.current = logged;
    if (!hasLeft) return;
    endAllAttempts();
    if (!navigationRef.isReady()) return;
    const routes = isBlocked.current ? [home, login] : [home];
    navigationRef.resetRoot({ index: routes.length - 1, routes });
  }, [logged, isBlocked]);
};
