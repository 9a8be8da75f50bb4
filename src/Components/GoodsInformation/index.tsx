import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText, textStyle } from '@/Components/KivText';
import { MediaLayout } from '@/Components/MediaLayout';
import { MentionText } from '@/Components/MentionText';
import { Row } from '@/Components/Row';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { GoodsDetailRecord } from '@/State/Goods';
import { Size, TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

type GoodsInformationProps = {
  goods?: Partial<GoodsDetailRecord>;
  containerStyle?: StyleProp<ViewStyle>;
};

const useStyles = getStylesHook({
  texts: { padding: 12, rowGap: 8 },
  price: { columnGap: 8 },
  priceText: { flexShrink: 1 },
});

/** "Price:" */
const LABEL = /^[^:]+:/;

/** All that is told of what something costs. */
export const GoodsInformation = withMemo(({ goods = {}, containerStyle }: GoodsInformationProps) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={containerStyle}>
      <MediaLayout mediaList={goods.mediaContents} />
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header">
          {goods.name}
        </KivText>
        <Row justifyContent="flex-start" style={styles.price}>
          <KivIcon name="tag-price-outline" size={Size.font20} color={dynamicColors.azureRadiance} />
          <KivText
            type={TEXT_TYPE.BUTTON_1}
            parse={[
              { pattern: LABEL, style: [textStyle[TEXT_TYPE.TITLE_1], { color: dynamicColors.black }] },
            ]}
            style={styles.priceText}
          >
            {t('location.detail.price', { price: getPriceText(goods) })}
          </KivText>
        </Row>
        {!!goods.content && <MentionText content={goods.content} numberOfLines={3} />}
      </View>
    </View>
  );
});
