import type { StyleProp, ViewStyle } from 'react-native';

export type PlayerStatus = {
  isLoaded: boolean;
  isPlaying: boolean;
  isBuffering: boolean;
  positionMs: number;
  /** 0 until the video is loaded. */
  durationMs: number;
  /** True in the one report that tells of the end; never for a video that loops. */
  didJustFinish: boolean;
  error?: string;
};

export type PlayerOptions = { muted?: boolean; loop?: boolean; positionMs?: number };

export type Player = {
  play(): void;
  pause(): void;
  seek(positionMs: number): void;
  setMuted(muted: boolean): void;
  /** Gives the native player back. The player does nothing from then on. */
  release(): void;
  status(): PlayerStatus;
  /** Reports every change, and every 100 ms while the video plays. */
  onStatus(listener: (status: PlayerStatus) => void): () => void;
  /** The first status that is loaded or carries an error. Stays open when the player is released before. */
  whenLoaded(): Promise<PlayerStatus>;
};

export type VideoViewProps = {
  player: Player | null;
  fit?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
};

type VideoThumbnail = {
  uri: string;
  /** Size of the thumbnail, not of the video. */
  width: number;
  height: number;
  durationMs: number;
};

export type Video = {
  /** Begins to load at once. Whoever creates a player releases it. */
  createPlayer(uri: string, options?: PlayerOptions): Player;
  /** Rejects when the video cannot be read. One that ends before that moment shows its middle. */
  thumbnail(uri: string, atMs: number): Promise<VideoThumbnail>;
  /** Gives the address of a smaller file; the browser gives the same file back. */
  compress(uri: string): Promise<string>;
};
