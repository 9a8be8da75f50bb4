/*
 * Draws rows of a circle and a long bar as placeholders, from shapes that are worked out once when
 * the module loads.
 */
import { Shimmer } from '@/Components/Shimmer';
import { Metrics, Size } from '@/Themes';

const ROWS = 7;
const ROW_DISTANCE = Size.width43;

/**
 * Row 0 lies at y 0 and row 2 at twice ROW_DISTANCE. A radius of half the side makes the first
 * shape a circle.
 */
const toRow = (_: unknown, row: number) => {
  const y = row * ROW_DISTANCE;
  const common = { y, height: Size.width34 };
  return [
    { ...common, x: Size.width34 / 2, width: Size.width34, radius: Size.width34 / 2 },
    {
      ...common,
      x: Size.width34 + Size.width24 + 2,
      width: Metrics.screenWidth - Size.width34 - 2 * Size.width24,
      radius: Size.width20,
    },
  ];
};

const SHAPES = Array.from({ length: ROWS }, toRow).flat();

/** Stands in for the statistics of the contribute tab. */
export const ContributeStatisticSkeleton = () => (
  <Shimmer
    speed={2}
    interval={0.1}
    width={Metrics.screenWidth}
    height={(Size.width34 + 2 * Size.width24) * 6}
    shapes={SHAPES}
    style={{ marginTop: Size.width24 }}
  />
);
