/*
 * Remembers how the user left the videos: one mute flag for them all and a last position per
 * address. Writers go through the two reducers, and the selectors fall back to a plain value when
 * the slice or an entry is absent.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  videoPlaybacks: {
    /** All videos share one mute state. */
    isMuted: true,
    /** Where each video was last left, by its address. */
    lastPlayTimes: {} as Record<string, number>,
  },
};
type Store = { backUpUserAction?: typeof initialState };

const slice = createSlice({
  name: 'BackUpUserAction',
  initialState,
  reducers: {
    saveVideoMuteState({ videoPlaybacks }, { payload }: PayloadAction<{ isMuted: boolean }>) {
      videoPlaybacks.isMuted = payload.isMuted;
    },
    saveLastPlayTime(
      { videoPlaybacks },
      { payload }: PayloadAction<{ videoUrl: string; backupTime: number }>,
    ) {
      videoPlaybacks.lastPlayTimes[payload.videoUrl] = payload.backupTime;
    },
  },
});

export const { actions: BackUpUserActionActions, reducer: BackUpUserActionReducer } = slice;
export const BackUpUserActionSelectors = {
  // False without the slice, though the initial state itself is muted.
  selectIsGlobalMuted: (store: Store) => !!store.backUpUserAction?.videoPlaybacks.isMuted,
  // An address with no saved time reads 0, like one saved at 0.
  selectBackupPlayTime: (store: Store) => (videoUrl: string) =>
    store.backUpUserAction?.videoPlaybacks.lastPlayTimes[videoUrl] ?? 0,
};
