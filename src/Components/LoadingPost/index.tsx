import { Shimmer, type ShimmerShape } from '@/Components/Shimmer';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Metrics, Size } from '@/Themes';

const WIDTH = Metrics.screenWidth - Size.width12;
const HEIGHT = 450;

const line = { height: Size.width6, radius: Size.width3 };
const wide = { x: Size.width12, width: WIDTH - Size.width12 };
const block = { ...wide, radius: Size.width8 };

const avatar: ShimmerShape = {
  x: Size.width44 - Size.width30,
  y: Size.width44 - Size.width30,
  width: Size.width60,
  height: Size.width60,
  radius: Size.width30,
};
const SHAPES: ShimmerShape[] = [
  avatar,
  { ...line, x: Size.width88, y: Size.width24, width: Size.width100 },
  { ...line, x: Size.width88, y: Size.width42, width: Size.width72 },
  { ...line, ...wide, y: Size.width86 },
  { ...line, ...wide, y: Size.width102 },
  { ...line, ...wide, y: Size.width118 },
  { ...block, y: Size.width139, height: Size.width225 },
  { ...block, y: Size.width375, height: Size.width31 },
];

/** The outline of a post, in place of one that is still loading. */
export const LoadingPost = withMemo(() => (
  <Shimmer
    speed={2}
    interval={0.1}
    width={WIDTH}
    height={HEIGHT}
    shapes={SHAPES}
    style={{ overflow: 'hidden' }}
  />
));
