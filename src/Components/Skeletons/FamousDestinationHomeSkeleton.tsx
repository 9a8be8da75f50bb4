import { Shimmer } from '@/Components/Shimmer';
import { Metrics, Size } from '@/Themes';

const WIDTH = Metrics.screenWidth - Size.width36;
const ROW_DISTANCE = Size.width132;
/** Parts of the width that the first tile of each row takes. */
const FIRST_PARTS = [2 / 3, 1 / 3, 1 / 2];

const SHAPES = FIRST_PARTS.flatMap((part, row) => {
  const tile = { y: row * ROW_DISTANCE, height: Size.width120, radius: Size.width12 };
  const width = WIDTH * part - Size.width1;
  return [
    { ...tile, x: 0, width },
    { ...tile, x: width + Size.width12, width: WIDTH * (1 - part) - Size.width1 },
  ];
});

/** Stands in for the grid of famous destinations of the home tab, and is as tall. */
export const FamousDestinationHomeSkeleton = () => (
  <Shimmer
    speed={2}
    interval={0.1}
    width={Metrics.screenWidth - Size.width24}
    height={2 * ROW_DISTANCE + Size.width120}
    shapes={SHAPES}
    style={{ marginHorizontal: Size.width12 }}
  />
);
