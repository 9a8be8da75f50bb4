import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage, type PictureInput } from '@/Components/KivImage';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, Size, Styles } from '@/Themes';

const useStyles = getStylesHook({
  ring: { ...Styles.contentCenter, overflow: 'hidden', backgroundColor: Colors.azureRadiance02 },
});

type AvatarBetaProps = {
  source?: PictureInput;
  /** Shown blurred until the picture is there. */
  urlBlur?: PictureInput;
  /** Diameter of the picture in lengths of the design, without the ring. */
  size?: number;
  borderWidth?: number;
  onPress?: () => void;
  /** Top, right, bottom, left; what is missing follows the opposite side, as in a style sheet of the web. */
  margin?: readonly [number, number?, number?, number?];
};

/** A user's picture in a coloured ring. */
export const AvatarBeta = withMemo((props: AvatarBetaProps) => {
  const { source = Images.avatarDefault, urlBlur = Images.avatarDefault } = props;
  const { size = 34, borderWidth = 2, onPress, margin = [0] } = props;
  const { styles } = useStyles();
  const [top = 0, right = top, bottom = top, left = right] = margin.map((side = 0) => Size.sizeWidth(side));
  return (
    <ButtonPreventDoubleClick
      activeOpacity={0.2}
      disabled={!onPress}
      // Without a press it is a picture, and says nothing to screen readers.
      accessibilityRole={onPress ? 'button' : 'none'}
      accessibilityLabel={onPress && t('common.view.profile')}
      style={[
        styles.ring,
        Styles.circle(Size.sizeWidth(size + 2 * borderWidth)),
        Styles.margin(top, right, bottom, left),
      ]}
      onPress={onPress}
    >
      <KivImage
        source={source}
        pictureBlur={urlBlur}
        fallback={Images.avatarDefault}
        style={Styles.circle(Size.sizeWidth(size))}
      />
    </ButtonPreventDoubleClick>
  );
});
