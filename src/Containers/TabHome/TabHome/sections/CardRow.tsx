import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';

import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  awaited: {
    borderRadius: 12,
    backgroundColor: Colors.placeholder,
    dark: { _backgroundColor: Colors.mineShaft },
  },
});
/** Stands where a card will be, which gives it its height. */
export const AwaitedCard = ({ style }: { style: ViewStyle }) => {
  const { styles } = useStyles();
  return <View aria-hidden style={[styles.awaited, style]} />;
};
const AWAITED = [{ id: 1 }, { id: 2 }];

type Props<Item extends object> = ComponentProps<typeof ScrollHorizontalCard<Item>> & {
  isLoading: boolean;
  /** Width by height of a card. */
  aspectRatio?: number;
};

/** The cards of a section. Their room is kept while they load: what lies below must not move under a finger. */
export const CardRow = withMemo(
  <Item extends object>({ isLoading, aspectRatio = 3 / 2, ...row }: Props<Item>) => {
    if (!isLoading || row.data?.length) return <ScrollHorizontalCard {...row} />;
    return (
      <View pointerEvents="none">
        <ScrollHorizontalCard
          data={AWAITED}
          cardWrapperStyle={row.cardWrapperStyle}
          renderItem={() => <AwaitedCard style={{ aspectRatio }} />}
        />
      </View>
    );
  },
);
