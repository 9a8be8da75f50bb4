import { createRef } from 'react';

import { getTokenFromAsyncStore } from '@/Utils/storedState';
import { getUserToken } from '@/Utils/tokens';

import { noteScreen } from './answers';

export type RequireLoginModalRef = {
  showModal: () => void;
  hideModal: () => void;
  setModalVisible: (visible: boolean) => void;
};

/** The modal that the navigation root mounts while nobody is signed in. */
export const requireLoginModalRef = createRef<RequireLoginModalRef>();

/** Right after the sign-in only the store knows the token, at the app's start only the device. */
const isSignedIn = async () => !!(getUserToken() || (await getTokenFromAsyncStore()));

/** The gate before everything that needs an account. */
export const RequireLoginService = {
  show: () => requireLoginModalRef.current?.showModal(),
  hide: () => requireLoginModalRef.current?.hideModal(),
  setVisible: (visible: boolean) => requireLoginModalRef.current?.setModalVisible(visible),
  /** Wraps an action so that a guest is asked to sign in instead. It never runs in the turn of the press. */
  handle:
    <Given = void>(action?: (given: Given) => unknown) =>
    async (given: Given) => {
      const isStillHere = noteScreen();
      if (await isSignedIn()) action?.(given);
      else if (isStillHere()) RequireLoginService.show();
    },
};
