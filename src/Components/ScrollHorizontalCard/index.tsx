import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Sideways } from '@/Components/Sideways';
import { KeyExtractor } from '@/Constants/lists';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size } from '@/Themes';

import { CARD_WIDTH, styles } from './styles';

type ScrollHorizontalCardProps<Item> = {
  data?: readonly Item[] | null;
  /** Only the function of the first render is used. */
  renderItem: (item: Item, index: number) => ReactNode;
  /** The style of the frame around each card. Its width in points also sets the steps of the scrolling. */
  cardWrapperStyle?: StyleProp<ViewStyle>;
};

/** A row of cards that comes to rest on whole cards. */
export const ScrollHorizontalCard = withMemo(
  <Item extends object>({ data, renderItem, cardWrapperStyle }: ScrollHorizontalCardProps<Item>) => {
    const [drawCard] = useState(() => renderItem);
    const width = StyleSheet.flatten(cardWrapperStyle)?.width;
    const step = (typeof width === 'number' ? width : CARD_WIDTH) + Size.width12;
    return (
      <Sideways>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={step}
          decelerationRate="fast"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {Array.isArray(data) &&
            (data as readonly Item[]).map((item, index) => (
              <View key={KeyExtractor(item, index)} style={[styles.card, cardWrapperStyle]}>
                {drawCard(item, index)}
              </View>
            ))}
        </ScrollView>
      </Sideways>
    );
  },
);
