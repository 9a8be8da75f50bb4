import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraPermission = 'granted' | 'denied' | 'undetermined';

export type Camera = {
  permission(): Promise<CameraPermission>;
  requestPermission(): Promise<CameraPermission>;
};

export type CameraHandle = {
  /** Rejects when the camera is not ready or gives no picture. */
  takePicture(): Promise<{ uri: string; width: number; height: number }>;
};

export type CameraViewProps = {
  ref?: Ref<CameraHandle>;
  facing?: 'front' | 'back';
  flash?: 'on' | 'off';
  /** Taken into account on Android only; elsewhere the picture fills the view. */
  ratio?: '4:3' | '16:9' | '1:1';
  style?: StyleProp<ViewStyle>;
  onReady?(): void;
};
