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

/** Where a guest wanted to go when they were asked to sign in. */
let wish: (() => void) | undefined;

const pass = async (action: () => unknown, isWay: boolean) => {
  const isStillHere = noteScreen();
  if (await isSignedIn()) return void action();
  if (!isStillHere()) return;
  RequireLoginService.show();
  if (isWay) wish = () => void (isStillHere() && action());
};

/** The gate before everything that needs an account. */
export const RequireLoginService = {
  show() {
    wish = undefined;
    requireLoginModalRef.current?.showModal();
  },
  hide: () => requireLoginModalRef.current?.hideModal(),
  setVisible: (visible: boolean) => requireLoginModalRef.current?.setModalVisible(visible),
  /** Wraps an action so that a guest is asked to sign in instead. It never runs in the turn of the press. */
  handle:
    <Given = void>(action?: (given: Given) => unknown) =>
    (given: Given) =>
      pass(() => action?.(given), false),
  /** The same for a way to another screen, which opens as soon as the guest has signed in. */
  lead:
    <Given = void>(open: (given: Given) => unknown) =>
    (given: Given) =>
      pass(() => open(given), true),
  /** Leads who has just signed in, and is back where they were asked to, on to where they wanted to go. */
  goOn() {
    const go = wish;
    wish = undefined;
    go?.();
  },
};
