import type { SoundName } from './types';

/** Numbers by which the bundler knows the files. */
export const FILES: Record<SoundName, number> = {
  like: require('@/../assets/generated/sounds/like.mp3'),
  button: require('@/../assets/generated/sounds/button.mp3'),
  burstBubbles: require('@/../assets/generated/sounds/burst_bubbles.mp3'),
};
