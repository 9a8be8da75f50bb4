import { isValidElement, useState, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PictureShade } from '@/Components/PictureShade';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { TouchableScale } from '@/Components/TouchableScale';
import { LOCATION_TYPE } from '@/Config/places';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getIconLocation } from '@/State/Location';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { verifyAspectRatio } from '@/Utils/images';
import { getPriceText } from '@/Utils/prices';

import { useStyles } from './styles';
import type { PlaceRecord } from './types';

export type { PlaceRecord } from './types';

type CardLocationProps = {
  /** Without it nothing is drawn. */
  item?: PlaceRecord | null;
  /** Takes the place of opening the place. */
  onPress?: (item: PlaceRecord) => void;
  /** Called after the place has been opened. */
  callbackPress?: (item: PlaceRecord) => void;
  /** Width by height; comes before that of the record. */
  imageAspectRatio?: number;
  indexAnimation?: number;
  /** Lies over the picture, such as `LockCover`. */
  OverlayImageComponent?: ReactElement | ComponentType;
  /** The card itself takes no presses. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Stand below the price; round buttons place themselves on the picture. */
  children?: ReactNode;
};

/** A place in a grid of many. */
export const CardLocation = withMemo((props: CardLocationProps) => {
  const { item, onPress, callbackPress, OverlayImageComponent: Overlay } = props;
  const { styles } = useStyles();
  const [entering] = useState(() => FadeInDown.delay(getEnteringDelay(props.indexAnimation)));
  if (!item) return null;

  const open = () => {
    if (onPress) return onPress(item);
    push(ROUTE_NAME.LOCATION_DETAIL, { data: item });
    callbackPress?.(item);
  };
  const { name: icon, color } = getIconLocation(item.locationType);
  return (
    // The buttons of a card stand beside what opens it: within it no screen reader would find them.
    <Animated.View entering={entering} style={props.containerStyle}>
      <TouchableScale disabled={props.disabled} accessibilityLabel={item.name ?? undefined} onPress={open}>
        <View
          style={[
            styles.pictureBox,
            { aspectRatio: verifyAspectRatio(props.imageAspectRatio ?? item.aspectRatio) },
          ]}
        >
          <KivImage source={item.picture} pictureBlur={item.pictureBlur} style={styles.picture} />
          <PictureShade>
            <ReviewPoint
              averagePoint={item.averagePoint}
              totalReview={item.totalReview}
              reviewTextType={TEXT_TYPE.TIPS_2}
              textReviewColor={Colors.white}
            />
          </PictureShade>
          {isValidElement(Overlay) ? Overlay : Overlay && <Overlay />}
        </View>
        <KivText type={TEXT_TYPE.TAG} numberOfLines={2} style={styles.name}>
          <KivIcon
            name={icon}
            color={color}
            size={item.locationType === LOCATION_TYPE.WHERE ? Size.width16 : Size.width18}
          />
          {` ${item.name ?? ''}`}
        </KivText>
        <KivText type={TEXT_TYPE.BODY_2} numberOfLines={2} style={styles.price}>
          {getPriceText(item)}
        </KivText>
      </TouchableScale>
      {props.children}
    </Animated.View>
  );
});
