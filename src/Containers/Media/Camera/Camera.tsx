/*
 * Puts the camera screen together from what useCameraLogic decides. Once permission is granted, it
 * shows the live camera with its menu; after a refusal, a note with buttons for the settings and
 * the library. Until the answer is there, or while the camera waits for focus, only the dark
 * ground and the header are seen. Presses in the menu go back to the handlers, whose state then
 * returns as props.
 */
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { ScreenStatusBar } from '@/Components/ScreenStatusBar';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { CameraView } from '@/Device/camera';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { PickingScreen } from '../finishPicking';
import { useCameraLogic } from './Camera.logic';
import { useStyles } from './Camera.styles';
import { CameraMenu } from './CameraMenu';

/**
 * The general route of a picking screen is left out, so that the one with the camera's own
 * parameters takes its place instead of being intersected with it.
 */
export type Props = Omit<PickingScreen, 'route'> & ScreenOf<'CAMERA'>;

/** Takes a picture, or lets the user choose one of their library instead. */
export const Camera = withMemo((props: Props) => {
  const { styles } = useStyles();
  // What remains in state is the camera's side and flash mode along with the two flags for ready
  // and taking.
  const { view, isDenied, showCamera, openSettings, handlers, ...state } = useCameraLogic(props);
  // The order matters for what lies on top: menu and header come after the camera and are drawn
  // over it. The view ref is filled only while the camera is mounted, which is why taking a
  // picture checks it first. The library stays reachable after a refusal, since choosing a photo
  // there does not need the camera.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      {showCamera && (
        <CameraView
          ref={view}
          style={styles.camera}
          facing={state.cameraType}
          flash={state.flashMode}
          ratio="4:3"
          onReady={handlers.ON_CAMERA_READY}
        />
      )}
      {isDenied && (
        <View style={styles.denied}>
          <KivText type={TEXT_TYPE.HEADING_4} style={styles.deniedText}>
            {t('camera.refused')}
          </KivText>
          <KivButton type={BUTTON_TYPE.SOLID_SMALL} onPress={openSettings}>
            {t('camera.allow')}
          </KivButton>
          <KivButton
            type={BUTTON_TYPE.ONLY_TEXT_SMALL}
            color={Colors.white}
            onPress={handlers.ON_NAVIGATE_TO_ALBUMS}
          >
            {t('common.photo.library')}
          </KivButton>
        </View>
      )}
      {showCamera && (
        <CameraMenu
          flashMode={state.flashMode}
          isBusy={!state.isCameraReady || state.isTaking}
          onFlashPressed={handlers.ON_TOGGLE_FLASH_MODE}
          onImageLibraryPressed={handlers.ON_NAVIGATE_TO_ALBUMS}
          onTakePicture={() => void handlers.ON_TAKE_A_PICTURE()}
          onSwitchCameraType={handlers.ON_TOGGLE_CAMERA_TYPE}
        />
      )}
      <Header backgroundColor="" containerStyle={styles.header} />
    </View>
  );
});
