import Constants from 'expo-constants';
import { useEffect, useImperativeHandle, useState } from 'react';
import { Platform, View } from 'react-native';
import { Config } from '@/Config';
import { SEA } from './sea';
import type { MapHandle, MapProps } from './types';

/** Google's map ends the app without a key. A build for the stores always has one: app.config.ts sees to it. */
export const canDrawMaps = () =>
  Platform.OS !== 'android' || Config.ENV === 'Production' || !!Constants.expoConfig?.extra?.hasAndroidMap;

const refuse = () => Promise.reject(new Error('This build has no map: ANDROID_MAPS_KEY was not set'));
const HANDLE: MapHandle = {
  animateToRegion() {},
  animateCamera() {},
  fitToCoordinates() {},
  getCamera: refuse,
  getBoundaries: refuse,
  takeSnapshot: refuse,
};

/** Takes the map's place in such a build. */
export function MapPlaceholder({ ref, dark, style, onReady }: MapProps) {
  useImperativeHandle(ref, () => HANDLE, []);
  const [tell] = useState(() => onReady);
  useEffect(() => tell?.(), [tell]);
  return <View style={[{ backgroundColor: dark ? SEA.dark : SEA.light }, style]} />;
}
