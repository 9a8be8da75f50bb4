/*
 * Runs the camera screen: it asks for permission, decides when the camera may be mounted, and
 * takes the picture. The camera needs three things at once: permission, focus, and the end of the
 * opening interactions. A finished picture goes either to the crop screen or straight to the
 * caller's onSelectedMedias. Handlers read state and route parameters through a ref, so they see
 * current values even after waiting.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { camera } from '@/Device/camera';
import type { CameraHandle, CameraPermission } from '@/Device/camera/types';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { showErrorMessage } from '@/Utils/flashMessage';

import { useSettings } from '../useSettings';
import type { Props } from './Camera';
import { toMediaItem } from './toMediaItem';

export const useCameraLogic = ({ navigation, route }: Props) => {
  const { initCameraType = 'back', initFlashMode = 'on' } = route.params;
  const isFocused = useIsFocused();
  const view = useRef<CameraHandle>(null);
  // Undefined until the user has answered: the screen then shows neither the camera nor the
  // refusal.
  const [permission, setPermission] = useState<CameraPermission>();
  // Holds the camera back until the opening transition is over, so that starting it does not
  // compete with the animation.
  const [didRunAfterInteractions, setDidRun] = useState(false);
  const [state, setState] = useMergingState({
    cameraType: initCameraType,
    flashMode: initFlashMode,
    isCameraReady: false,
    isTaking: false,
  });
  const data = useDataToRef({ ...state, ...route.params, navigation });

  const handlers = useHandlers({
    REQUEST_PERMISSION() {
      // A request that fails counts as a refusal, so the user still gets the way to the settings
      // and the library.
      void camera.requestPermission().then(setPermission, () => setPermission('denied'));
    },
    ON_CAMERA_READY: () => setState({ isCameraReady: true }),
    ON_TOGGLE_CAMERA_TYPE: () =>
      setState(({ cameraType }) => ({ cameraType: cameraType === 'back' ? 'front' : 'back' })),
    ON_TOGGLE_FLASH_MODE: () =>
      setState(({ flashMode }) => ({ flashMode: flashMode === 'off' ? 'on' : 'off' })),
    ON_NAVIGATE_TO_ALBUMS() {
      const { cropRatio, onSelectedMedias } = data.current;
      const mediaPickerType = MEDIA_PICKER_TYPE.PHOTO;
      // Opens the library for a single photo and passes on the caller's crop ratio and callback,
      // so the result arrives where a taken picture would.
      push(ROUTE_NAME.MEDIAS_BY_ALBUMS, { mediaPickerType, mediaLimit: 1, cropRatio, onSelectedMedias });
    },
    async ON_TAKE_A_PICTURE() {
      // Without a mounted and ready camera there is nothing to take, and a second press during a
      // running shot is dropped.
      if (!view.current || !data.current.isCameraReady || data.current.isTaking) return;
      setState({ isTaking: true });
      try {
        const image = toMediaItem(await view.current.takePicture());
        // Read again after the wait, as parameters may have changed while the picture was being
        // taken.
        const { cropRatio, onSelectedMedias, navigation: own } = data.current;
        // Somebody who has gone back or to their library wants no picture any more.
        if (!own.isFocused()) return;
        // With a ratio the crop screen takes over, callback included; without one the picture is
        // delivered at once, as a list of one.
        if (typeof cropRatio === 'number')
          push(ROUTE_NAME.CROP_SINGLE_IMAGE, { cropRatio, onSelectedMedias, image });
        else onSelectedMedias([image]);
      } catch {
        // A failure is told only to somebody still looking at this screen.
        if (data.current.navigation.isFocused()) showErrorMessage({ message: t('errors.general') });
      } finally {
        // Runs on the early return as well, so the shutter is freed if the user comes back.
        setState({ isTaking: false });
      }
    },
  });
  const openSettings = useSettings(handlers.REQUEST_PERMISSION);

  useEffect(() => {
    handlers.REQUEST_PERMISSION();
    // Returned as the effect's cleanup, which concerns the wait for the interactions.
    return lifecycle.afterInteractions(() => setDidRun(true));
  }, [handlers]);
  // The camera goes with the focus, and has to start again.
  useEffect(() => {
    // Otherwise the flag would still be true on return, and the shutter would be enabled before
    // the new camera has reported ready.
    if (!isFocused) setState({ isCameraReady: false });
  }, [isFocused, setState]);

  return {
    ...state,
    view,
    isDenied: permission === 'denied',
    showCamera: permission === 'granted' && isFocused && didRunAfterInteractions,
    openSettings,
    handlers,
  };
};
