import { applicationId } from 'expo-application';
import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

import { platform } from '../platform';
import { remoteConfig } from '../remoteConfig';
import { diallerAddress, directionsAddress, pageAddress, safeAddress } from './addresses';
import type { Links } from './types';

const succeeds = (work: Promise<unknown>): Promise<boolean> =>
  work.then(
    () => true,
    () => false,
  );

const openAddress = async (address: string | null) => !!address && succeeds(Linking.openURL(address));

export const links: Links = {
  async canOpen(url) {
    const address = safeAddress(url);
    return !!address && Linking.canOpenURL(address).catch(() => false);
  },
  open: (url) => openAddress(safeAddress(url)),
  async call(phoneNumber) {
    const address = diallerAddress(phoneNumber);
    if (platform.os !== 'ios') return openAddress(address);
    // iOS asks first, and whoever thinks better of it would count as somebody without a phone.
    const canCall = !!address && (await Linking.canOpenURL(address).catch(() => false));
    if (canCall) void openAddress(address);
    return canCall;
  },
  directions: (to) => openAddress(directionsAddress(to, platform.os)),
  openSettings: () => succeeds(Linking.openSettings()),
  async openStore() {
    const { storeUrl } = await remoteConfig.storeVersion();
    if (storeUrl) return openAddress(pageAddress(storeUrl));
    // The App Store finds an app by a number that only the store knows.
    return platform.os === 'android' && openAddress(`market://details?id=${applicationId}`);
  },
  async openBrowser(url) {
    const address = pageAddress(url);
    return !!address && succeeds(WebBrowser.openBrowserAsync(address));
  },
  closeBrowser() {
    // Android's browser page belongs to another app and has no way to be closed.
    if (platform.os === 'ios') void WebBrowser.dismissBrowser();
  },
};
