import { isValidElement, useState, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { verifyAspectRatio } from '@/Utils/images';
import { getPriceText } from '@/Utils/prices';

type Goods = Parameters<typeof getPriceText>[0] & {
  id: number;
  name?: string | null;
  picture?: PictureInput;
  pictureBlur?: PictureInput;
  pictureRatio?: number;
  indexAnimation?: number;
};

type CardGoodsProps<Item extends Goods> = {
  item: Item;
  onPress?: (item: Item) => void;
  /** Lies over the picture, such as `LockCover`. */
  OverlayImageComponent?: ReactElement | ComponentType;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Stand below the price, from edge to edge; round buttons place themselves on the picture. */
  children?: ReactNode;
};

const useStyles = getStylesHook({
  card: {
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.placeholder,
    dark: { _backgroundColor: Colors.mineShaft },
  },
  picture: { width: '100%', height: '100%' },
  texts: { padding: 8, rowGap: 4 },
});

/** What something costs, in a grid of many. */
export const CardGoods = withMemo(<Item extends Goods>(props: CardGoodsProps<Item>) => {
  const { item, onPress, OverlayImageComponent: Overlay } = props;
  const { styles } = useStyles();
  const [entering] = useState(() => FadeIn.delay(getEnteringDelay(item.indexAnimation)));
  return (
    <TouchableScale
      entering={entering}
      disabled={props.disabled}
      accessibilityLabel={item.name ?? undefined}
      style={[styles.card, props.containerStyle]}
      onPress={() => onPress?.(item)}
    >
      <View style={{ aspectRatio: verifyAspectRatio(item.pictureRatio) }}>
        <KivImage source={item.picture} pictureBlur={item.pictureBlur} style={styles.picture} />
        {isValidElement(Overlay) ? Overlay : Overlay && <Overlay />}
      </View>
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2}>
          {item.name}
        </KivText>
        <KivText type={TEXT_TYPE.TIPS_2}>{getPriceText(item)}</KivText>
      </View>
      {props.children}
    </TouchableScale>
  );
});
