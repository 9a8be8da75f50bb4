/*
 * Draws the controls over the camera: library, shutter, camera switch and flash. It has no state
 * of its own; the mode and the busy flag come in as props, and presses go out through the
 * callbacks.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { Row } from '@/Components/Row';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { useStyles } from './Camera.styles';

type Props = {
  /**
   * The mode currently set; the button asks for a toggle and leaves the new value to the parent.
   */
  flashMode: 'on' | 'off';
  /** The camera is starting, or takes a picture. */
  isBusy: boolean;
  onFlashPressed: () => void;
  onImageLibraryPressed: () => void;
  /**
   * Cannot fire while isBusy is set, because the shutter is disabled then.
   */
  onTakePicture: () => void;
  onSwitchCameraType: () => void;
};

export const CameraMenu = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { flashMode, isBusy } = props;
  // One flag for both the icon and the switch state, so what is seen and what is read aloud agree.
  const hasFlash = flashMode !== 'off';
  // The flash button sits in an absolute box over the right half of the row, centred there without
  // taking part in the row's layout. With box-none the box itself catches no touches, only the
  // button in it does. Being busy dims and disables the shutter alone; the other buttons keep
  // working.
  return (
    <Row style={styles.menu}>
      <View style={styles.flashPlace} pointerEvents="box-none">
        <TouchableScale
          style={styles.button}
          accessibilityRole="switch"
          aria-checked={hasFlash}
          accessibilityLabel={t('camera.flash')}
          onPress={props.onFlashPressed}
        >
          <KivIcon name={hasFlash ? 'flash' : 'flash-off'} color={Colors.black} />
        </TouchableScale>
      </View>
      <TouchableScale
        style={styles.button}
        accessibilityLabel={t('common.photo.library')}
        onPress={props.onImageLibraryPressed}
      >
        <KivIcon name="picture-1" size={Size.width25} color={Colors.black} />
      </TouchableScale>
      <TouchableScale
        style={[styles.ring, isBusy && styles.busy]}
        disabled={isBusy}
        accessibilityLabel={t('camera.take')}
        onPress={props.onTakePicture}
      >
        <View style={styles.disc} />
      </TouchableScale>
      <TouchableScale
        style={styles.button}
        accessibilityLabel={t('camera.switch')}
        onPress={props.onSwitchCameraType}
      >
        <KivIcon name="camera-switch" color={Colors.black} />
      </TouchableScale>
    </Row>
  );
});
