export type SoundName = 'like' | 'button' | 'burstBubbles';

export type Sound = {
  /** Lets the app's sounds play beside the sound of other apps. */
  setMode(): void;
  /** Starts over when the sound still plays. Never fails. */
  play(name: SoundName): void;
};
