/*
 * Draws placeholder cards, each a picture with a caption bar below it, under an optional title
 * bar. Each index becomes two shapes, and all of them go to Shimmer as one flat list.
 */
import { Shimmer, type ShimmerShape } from '@/Components/Shimmer';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Metrics, Size } from '@/Themes';

const CARD_WIDTH = (Metrics.screenWidth - Size.width36) / 2;
/**
 * Keeps the picture at 17 to 13: a card 170 wide gets a picture 130 high.
 */
const PICTURE_HEIGHT = (CARD_WIDTH / 17) * 13;

/**
 * Cards fill row by row: index 3 goes to column 1 and row 1. The space of Size.width40 at the top
 * stays even without a title.
 */
const getCard = (index: number, baseX: number): ShimmerShape[] => {
  const x = baseX + (index % 2) * (Size.width12 + CARD_WIDTH);
  const y = Size.width40 + Math.floor(index / 2) * (Size.width50 + PICTURE_HEIGHT);
  const caption = { width: CARD_WIDTH - Size.width20, height: Size.width14, radius: Size.width8 };
  return [
    { x, y, width: CARD_WIDTH, height: PICTURE_HEIGHT, radius: Size.width12 },
    { x, y: y + PICTURE_HEIGHT + Size.width14, ...caption },
  ];
};

type Props = {
  numberOfCard?: number;
  /** Left edge of the drawing, in points. */
  baseX?: number;
  showTitle?: boolean;
};

/** Stands in for a list of place cards in two columns. */
export const TopListSkeleton = withMemo(
  ({ numberOfCard = 4, baseX = Size.width12, showTitle = true }: Props) => {
    const title = { width: Metrics.screenWidth * 0.6, height: Size.width18, radius: Size.width9 };
    const cards = Array.from({ length: numberOfCard }, (_, index) => getCard(index, baseX)).flat();
    // The rows are rounded up for the height, so 5 cards count as 3 rows.
    return (
      <Shimmer
        speed={4}
        interval={0.1}
        width={Metrics.screenWidth}
        height={Size.width40 + Size.width180 * Math.ceil(numberOfCard / 2)}
        shapes={showTitle ? [{ x: baseX, y: 0, ...title }, ...cards] : cards}
      />
    );
  },
);
