import { Camera as ExpoCamera, CameraView as ExpoCameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { askUnlessGranted } from '../askUnlessGranted';
import { toFileAddress } from './toFileAddress';
import type { Camera, CameraViewProps } from './types';

export const camera: Camera = {
  permission: async () => (await ExpoCamera.getCameraPermissionsAsync()).status,
  async requestPermission() {
    const { getCameraPermissionsAsync, requestCameraPermissionsAsync } = ExpoCamera;
    return (await askUnlessGranted(getCameraPermissionsAsync, requestCameraPermissionsAsync)).status;
  },
};

export function CameraView({ ref, style, onReady, ...props }: CameraViewProps) {
  const view = useRef<ExpoCameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!view.current) throw new Error('The camera is not ready');
      const { uri, width, height } = await view.current.takePictureAsync({ skipProcessing: false });
      return { uri: await toFileAddress(uri), width, height };
    },
  }));
  return (
    // In a browser the preview draws over the edges of its own view.
    <View style={[{ overflow: 'hidden' }, style]}>
      <ExpoCameraView ref={view} style={{ flex: 1 }} mode="picture" onCameraReady={onReady} {...props} />
    </View>
  );
}
