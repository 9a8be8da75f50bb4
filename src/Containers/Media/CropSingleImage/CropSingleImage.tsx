/*
 * Shows the photo behind its crop frame, with a Done button in the header. The logic hook supplies
 * frame and photo size, ImageCropped reports where the photo comes to rest, and Done has that part
 * cut out. The header follows the photo in the tree, so it lies over it and stays within reach.
 */
import { ActivityIndicator, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { ScreenStatusBar } from '@/Components/ScreenStatusBar';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { PickingScreen } from '../finishPicking';
import { ImageCropped } from './components/ImageCropped';
import { useCropSingleImageLogic } from './CropSingleImage.logic';
import { useStyles } from './CropSingleImage.styles';

/**
 * Joins what finishPicking needs from a screen with the parameters of this route, such as the
 * image and the crop ratio.
 */
export type Props = PickingScreen & ScreenOf<'CROP_SINGLE_IMAGE'>;

/** Lets the user choose the part of a photo that becomes a picture of a fixed ratio. */
export const CropSingleImage = withMemo((props: Props) => {
  const { styles } = useStyles();
  // The frame is the part that will be kept, shown the photo's size before any zoom; both have to
  // come from the same hook, since the cut is calculated against this frame.
  const { image, frame, shown, isWorking, handlers } = useCropSingleImageLogic(props);
  // While the photo is being cut, a spinner replaces the word and the button is disabled. Its
  // label stays the same, so a screen reader still finds it, marked as busy.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <ImageCropped uri={image.uri} frame={frame} shown={shown} onPlace={handlers.ON_PLACE} />
      <Header
        backgroundColor=""
        containerStyle={styles.header}
        RightComponent={
          <TouchableScale
            style={styles.done}
            disabled={isWorking}
            aria-busy={isWorking}
            accessibilityLabel={t('common.done')}
            onPress={() => void handlers.ON_DONE()}
          >
            {isWorking ? (
              <ActivityIndicator color={Colors.white} />
            ) : (
              <KivText type={TEXT_TYPE.HEADING_3} style={styles.doneText}>
                {t('common.done')}
              </KivText>
            )}
          </TouchableScale>
        }
      />
    </View>
  );
});
