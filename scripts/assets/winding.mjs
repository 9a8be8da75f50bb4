// Icons fill their shapes by the even-odd rule, fonts by the non-zero rule. Without this step a hole
// whose outline runs the same way round as the shape's is filled.
import svgpath from 'svgpath';

/** The outlines of a path: where each starts, and the points of each of its lines and curves. */
function outlinesOf(path) {
  const outlines = [];
  svgpath(path)
    .abs()
    .unarc()
    .unshort()
    .iterate(([command, ...values], _index, x, y) => {
      if (command === 'M') outlines.push({ start: values, segments: [] });
      if (command === 'M' || command === 'Z') return;
      if (command === 'H') values.push(y);
      if (command === 'V') values.unshift(x);
      const points = [];
      for (let i = 0; i < values.length; i += 2) points.push(values.slice(i, i + 2));
      outlines.at(-1).segments.push(points);
    });
  return outlines;
}

/** The point of a curve at `t` between 0 and 1: its lines are shortened to that part until one point is left. */
function pointAt(points, t) {
  if (points.length === 1) return points[0];
  const next = points
    .slice(1)
    .map(([x, y], i) => [points[i][0] + (x - points[i][0]) * t, points[i][1] + (y - points[i][1]) * t]);
  return pointAt(next, t);
}

function toPolygon({ start, segments }) {
  const polygon = [start];
  let from = start;
  for (const points of segments) {
    const steps = points.length > 1 ? 12 : 1;
    for (let step = 1; step <= steps; step++) polygon.push(pointAt([from, ...points], step / steps));
    from = points.at(-1);
  }
  return polygon;
}

const sides = (polygon) => polygon.map((point, i) => [point, polygon[(i + 1) % polygon.length]]);
const area = (polygon) => sides(polygon).reduce((sum, [[x1, y1], [x2, y2]]) => sum + x1 * y2 - x2 * y1, 0);
const contains = (polygon, [x, y]) =>
  sides(polygon).filter(
    ([[x1, y1], [x2, y2]]) => y1 > y !== y2 > y && x < ((x2 - x1) * (y - y1)) / (y2 - y1) + x1,
  ).length %
    2 ===
  1;
const isWithin = (inner, outer) => inner.filter((point) => contains(outer, point)).length > inner.length / 2;

function reversed({ start, segments }) {
  const ends = [start, ...segments.map((points) => points.at(-1))];
  return {
    start: ends.at(-1),
    segments: segments.map((points, i) => [...points.slice(0, -1).reverse(), ends[i]]).reverse(),
  };
}

const toPath = ({ start, segments }) =>
  `M${start.join(' ')}${segments.map((points) => ' LQC'[points.length] + points.flat().join(' ')).join('')}Z`;

/** The same shape for the non-zero rule: shapes run one way round, holes the other. */
export function turnHoles(path) {
  const outlines = outlinesOf(path);
  const polygons = outlines.map(toPolygon);
  return outlines
    .map((outline, i) => {
      const depth = polygons.filter((other, j) => i !== j && isWithin(polygons[i], other)).length;
      const isHole = depth % 2 === 1;
      return toPath(area(polygons[i]) > 0 === isHole ? reversed(outline) : outline);
    })
    .join('');
}
