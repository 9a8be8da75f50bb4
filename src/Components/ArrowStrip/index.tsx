/*
 * Shows a horizontal list between two arrows that scroll it by `step`. Each scroll event records
 * the offset, from which the next press works out its target. The back arrow is disabled and
 * transparent at the start but keeps its room, so the list does not shift when it appears; the
 * other arrow stays on.
 */
import { useRef, useState } from 'react';
import { TouchableOpacity, type FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivList, type KivListProps } from '@/Components/KivList';
import { Row } from '@/Components/Row';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { KivStyleSheet, Size } from '@/Themes';

type ArrowStripProps<Item extends object> = Pick<KivListProps<Item>, 'data' | 'renderItem'> & {
  /** How far a press on an arrow goes, in points. */
  step: number;
  /** The style of the row that holds the members. */
  containerStyle?: StyleProp<ViewStyle>;
};

const styles = KivStyleSheet.create({
  strip: { width: '100%' },
  list: { flex: 1 },
  members: { alignItems: 'center' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

/** A strip that was moved less, in points, counts as standing at its start. */
const START = 5;

/** Small things side by side, with arrows for those that are out of sight. */
export const ArrowStrip = withMemo(<Item extends object>(props: ArrowStripProps<Item>) => {
  const { data, renderItem, step, containerStyle } = props;
  const { black, transparent } = useColors();
  const list = useRef<FlatList<Item>>(null);
  // The last known offset. It is a ref since it changes with each scroll event and only a press
  // reads it, so it needs no render.
  const place = useRef(0);
  const [isScrolled, setScrolled] = useState(false);

  // Returns the handler for a press. With a step of 100, an offset of 30 goes on to 130, and back
  // to 0 instead of -70.
  const move = (distance: number) => () =>
    list.current?.scrollToOffset({ offset: Math.max(0, place.current + distance) });

  return (
    <Row style={styles.strip}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!isScrolled}
        style={styles.arrow}
        accessibilityLabel={t('common.previous')}
        onPress={move(-step)}
        onLongPress={move(-step)}
      >
        <KivIcon name="back" size={Size.width20} color={isScrolled ? black : transparent} />
      </TouchableOpacity>
      <KivList
        ref={list}
        horizontal
        isAnimatedList={false}
        bounces
        data={data}
        renderItem={renderItem}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // On iOS a bounce past the start makes this negative, which still counts as the start
          // below.
          place.current = nativeEvent.contentOffset.x;
          // 5 is still the start, 6 is not. React skips the render while the answer stays the
          // same, so scrolling on costs little.
          setScrolled(place.current > START);
        }}
        style={styles.list}
        contentContainerStyle={[styles.members, containerStyle]}
      />
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.arrow}
        accessibilityLabel={t('common.next')}
        onPress={move(step)}
      >
        <KivIcon name="next" size={Size.width20} color={black} />
      </TouchableOpacity>
    </Row>
  );
});
