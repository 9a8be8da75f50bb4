import { clamp } from '@/Utils/clamp';

export type Size = { width: number; height: number };
export type Point = { x: number; y: number };

/** The largest size in which the whole of a medium can be seen. */
export const fitInto = (medium: Size, room: Size): Size => {
  const scale = Math.min(room.width / medium.width, room.height / medium.height);
  return { width: medium.width * scale, height: medium.height * scale };
};

/** How far a scaled medium can be moved from the middle to each side until its edge shows. */
export const getEdges = (size: Size, scale: number, room: Size): Point => {
  'worklet';
  return {
    x: Math.max(0, (size.width * scale - room.width) / 2),
    y: Math.max(0, (size.height * scale - room.height) / 2),
  };
};

/** The scale at which a medium fills the screen: a double tap goes there, or to twice its size. */
export const getFillingScale = (size: Size, room: Size) => {
  'worklet';
  return Math.max(2, room.width / size.width, room.height / size.height);
};

export const getLargestScale = (size: Size, room: Size) => {
  'worklet';
  return Math.max(5, getFillingScale(size, room));
};

/** The page at a place of a strip that begins again after its last one, and before its first. */
export const getIndexAt = (place: number, count: number) => {
  'worklet';
  return ((place % count) + count) % count;
};

/** How many pages lie between that place and a page; in a loop it is the shorter way. */
export const getDistance = (place: number, index: number, count: number, isLoop: boolean) => {
  'worklet';
  const distance = Math.abs(getIndexAt(place, count) - index);
  return isLoop ? Math.min(distance, count - distance) : distance;
};

/** Beyond its limits a value lags behind the finger, the more the farther it is dragged. */
export const rubberBand = (value: number, low: number, high: number, room: number) => {
  'worklet';
  const limited = clamp(value, low, high);
  const beyond = Math.abs(value - limited);
  return limited + Math.sign(value - limited) * room * (1 - 1 / ((beyond * 0.55) / room + 1));
};

/** Points in a second: a faster release turns the page however short its way was. */
const FLICK = 300;

type Release = {
  /** Where the strip stands, in pages. */
  place: number;
  current: number;
  first?: number;
  last: number;
  /** How far the finger went to the right, and how fast it was there at the end. */
  moved: number;
  velocity: number;
};

/** The page on which a drag ends: at most one further, and the same after a flick back. */
export const pickPage = ({ place, current, first = 0, last, moved, velocity }: Release) => {
  'worklet';
  const isFlick = Math.abs(velocity) > FLICK;
  const flicked = moved * velocity < 0 ? current : current - Math.sign(velocity);
  const wanted = isFlick ? flicked : Math.round(place);
  return clamp(wanted, Math.max(first, current - 1), Math.min(last, current + 1));
};

type Scene = {
  size: Size;
  room: Size;
  zoom: Point & { scale: number };
  /** The tile that the medium comes from and goes back to. */
  tile?: (Size & { pageX: number; pageY: number }) | null;
  /** From 0, over the tile, to 1, where the fingers have put the medium. */
  progress: number;
};

/**
 * Where a medium stands on its way between tile and screen. The tile shows a part of it: `box` cuts out what is
 * seen, `picture` takes back what the scale of the box does to the picture in it.
 */
export const getPose = ({ size, room, zoom, tile, progress }: Scene) => {
  'worklet';
  const { x, y, scale } = zoom;
  if (!tile?.width || !tile.height || progress >= 1)
    return { x, y, box: { x: scale, y: scale }, picture: { x: 1, y: 1 }, opacity: progress };
  const between = (from: number, to: number) => from + (to - from) * progress;
  const [wide, high] = [tile.width / size.width, tile.height / size.height];
  const shown = between(Math.max(wide, high), scale);
  const box = { x: between(wide, scale), y: between(high, scale) };
  return {
    x: between(tile.pageX + (tile.width - room.width) / 2, x),
    y: between(tile.pageY + (tile.height - room.height) / 2, y),
    box,
    picture: { x: shown / box.x, y: shown / box.y },
    opacity: 1,
  };
};
