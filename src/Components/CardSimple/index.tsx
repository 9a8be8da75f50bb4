/*
 * Composes a card from a picture, a name row and up to three optional lines for expense, content
 * and price. The whole props object goes to the picture part, which picks out what it needs, while
 * each line is drawn only if its own data is there. The card is a button only when a press handler
 * is given. That handler receives the id, so many cards can share one function.
 */
import { View, type StyleProp, type TextStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText, type AnimatedViewStyle, type ViewAnimations } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, TEXT_TYPE } from '@/Themes';

import { Content, LabelledPrice, Picture, Price, type PictureProps, type PriceProps } from './components';
import { useStyles } from './styles';

type CardId = string | number;

export type CardSimpleProps = PictureProps &
  PriceProps &
  ViewAnimations & {
    id?: CardId;
    name?: string | null;
    /** Before the name: one of the app's pictures, or the name of a glyph. */
    icon?: number | string;
    /** What a plan costs in all. */
    price?: number | string | null;
    content?: string | null;
    onPress?: (card: { id?: CardId }) => void;
    style?: AnimatedViewStyle;
    nameStyle?: StyleProp<TextStyle>;
  };

/** A picture with a name and, where they are known, a few more lines. */
export const CardSimple = withMemo((props: CardSimpleProps) => {
  const { id, name, icon, price, content, isFree, minPrice, maxPrice, currencyId, onPress } = props;
  const { entering, exiting, layout } = props;
  const { styles } = useStyles();

  // The price line needs either isFree or both an amount and a currency: a minPrice of 100,000
  // without a currencyId draws none, and neither does a minPrice of 0. The expense line needs just
  // a price. The !! matters, because a bare 0 or empty string left over from && would be rendered
  // outside a text, which React Native does not allow.
  return (
    <ButtonPreventDoubleClick
      entering={entering}
      exiting={exiting}
      layout={layout}
      ignoreHitSlop
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'none'}
      style={props.style}
      onPress={() => onPress?.({ id })}
    >
      <Picture {...props} />
      <Row alignItems="flex-start" justifyContent="flex-start" style={styles.nameRow}>
        {typeof icon === 'string' ? (
          <KivIcon name={icon} size={Size.width18} style={styles.glyph} />
        ) : (
          !!icon && <KivImage source={icon} style={styles.icon} resizeMode="contain" />
        )}
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2} style={[styles.name, props.nameStyle]}>
          {name}
        </KivText>
      </Row>
      {!!price && (
        <View style={styles.expense}>
          <LabelledPrice label="common.expense" price={{ minPrice: price, currencyId }} />
        </View>
      )}
      {!!content && <Content content={content} />}
      {(isFree === true || (!!minPrice && !!currencyId)) && (
        <Price isFree={isFree} minPrice={minPrice} maxPrice={maxPrice} currencyId={currencyId} />
      )}
    </ButtonPreventDoubleClick>
  );
});
