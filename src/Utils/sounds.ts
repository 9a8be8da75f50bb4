import { sound } from '@/Device/sound';

export const playLikeSound = () => sound.play('like');
export const playButtonSound = () => sound.play('button');
export const playBurstBubblesSound = () => sound.play('burstBubbles');
