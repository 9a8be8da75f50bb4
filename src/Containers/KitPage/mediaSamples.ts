/*
 * Builds the sample pictures and clips that the other groups draw, with addresses below the
 * configured media store. A clip starts as the photo of its still and then replaces the address
 * and type, so it keeps the still as its background and blur.
 */
import type { LayoutMedia } from '@/Components/MediaLayout';
import { Config } from '@/Config';
import { RESOURCE_TYPE } from '@/Config/posts';

const store = Config.AWS_S3_MEDIA_URL;

const photo = (name: string, width: number, height: number, color: string): LayoutMedia => ({
  url: `${store}/${name}.jpg`,
  urlBackground: `${store}/${name}.jpg`,
  urlBlur: `${store}/tiny/${name}.jpg`,
  resourceType: RESOURCE_TYPE.IMAGE,
  width,
  height,
  color,
});

/**
 * The spread has to come first, or the photo's address and type would win. Number 4 gives
 * `clip-2.mp4?4`, the same file as number 1 under another address.
 */
const clip = (number: number, still: string, width = 540, height = 960): LayoutMedia => ({
  ...photo(still, width, height, '#6b5a86'),
  // What follows the "?" makes it another video to the app.
  url: `${store}/clip-${(number % 3) + 1}.mp4?${number}`,
  resourceType: RESOURCE_TYPE.VIDEO,
});

export const portraits = [
  photo('bay-day', 1080, 1350, '#c8e8f8'),
  photo('terraces-dawn', 1080, 1350, '#689858'),
  photo('street-lanterns', 1080, 1350, '#f8d888'),
  photo('beach-dusk', 1080, 1350, '#e8c898'),
  photo('pagoda-night', 1080, 1350, '#383868'),
];

export const landscapes = [
  photo('peak-day-2', 1350, 900, '#88c8c8'),
  photo('bay-dawn-2', 1350, 900, '#e8a888'),
  photo('skyline-day', 1350, 900, '#88b8b8'),
  photo('pagoda-mist', 1350, 900, '#c8d8d8'),
];

const stills = ['beach-dusk', 'skyline-night', 'bay-dusk'];
/**
 * Still and file both go by `number % 3`, so a clip keeps its picture: 4 takes 'skyline-night' and
 * `clip-2`. Numbers must be whole and not negative, or no still is found.
 */
export const getClip = (number: number, isLandscape = false) =>
  clip(number, stills[number % 3], ...(isLandscape ? [960, 540] : [540, 960]));
