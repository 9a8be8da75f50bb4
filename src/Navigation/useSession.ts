import { useEffect, useRef } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { notifications } from '@/Device/notifications';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { AuthService } from '@/Services/logout';
import { messageService } from '@/Services/message';
import { MessageActions } from '@/State/Message';
import { disablePushNotification } from '@/State/Notification';
import { ProfileActions, ProfileSelectors, type BlockInfo } from '@/State/Profile';
import { StartupActions } from '@/State/Startup';

import { navigationRef, ROUTE_NAME } from './service';

/** Starts the app's data, and gives everybody who finds out that the session has ended the way to end it here. */
export const useStartup = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(StartupActions.startup());
    AuthService.logout = (reason) => {
      // Nobody has to wait for this, and its failure must not keep a dead session alive.
      notifications.cancelAll().catch(() => undefined);
      dispatch(ProfileActions.logout(reason as BlockInfo | undefined));
    };
  }, [dispatch]);
};

/** Keeps the chat connected. Every sign-in and sign-out opens the connection anew. */
export const useChatConnection = (logged: boolean) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!logged) void disablePushNotification();
    const stop = lifecycle.onState((state) => {
      if (state !== 'active') return;
      lifecycle.nextFrame(() => {
        dispatch(MessageActions.getConversationsRequest({}));
        messageService.initSocket();
      });
    });
    messageService.initSocket();
    return () => {
      stop();
      messageService.clearSocket();
    };
  }, [dispatch, logged]);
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
    if (!hasLeft || !navigationRef.isReady()) return;
    const routes = isBlocked.current ? [home, login] : [home];
    navigationRef.resetRoot({ index: routes.length - 1, routes });
  }, [logged, isBlocked]);
};
