import type { ComponentType, Ref } from 'react';

import { BackUpUserActionActions, BackUpUserActionSelectors } from '@/State/BackUpUserAction';
import type { RootState } from '@/State/reducers';
import { connectV2 } from '@/Utils/connect';

import type { BoundVideoPlayerProps, VideoPlayerHandle, VideoPlayerPreloadProps } from './types';
import { VideoPlayerPreload as VideoPlayerView } from './VideoPlayerPreload';

export type { VideoPlayerHandle } from './types';

type WithRef<Props> = Props & { ref?: Ref<VideoPlayerHandle> };

const mapStateToProps = (store: RootState, { uri }: VideoPlayerPreloadProps) => ({
  isGlobalMuted: BackUpUserActionSelectors.selectIsGlobalMuted(store),
  backupPlayTime: BackUpUserActionSelectors.selectBackupPlayTime(store)(uri),
});
const mapDispatchToProps = {
  changeMutedState: BackUpUserActionActions.saveVideoMuteState,
  saveLastPlayTime: BackUpUserActionActions.saveLastPlayTime,
};

/** Rows of lists are used again: with another address everything about the former video ends. */
const PlayerOfAddress = (props: WithRef<BoundVideoPlayerProps>) => (
  <VideoPlayerView key={props.uri} {...props} />
);

/** Plays one video of the app at a time; its reference receives the operations that steer it. */
export const VideoPlayerPreload: ComponentType<WithRef<VideoPlayerPreloadProps>> = connectV2(
  mapStateToProps,
  mapDispatchToProps,
  null,
  { forwardRef: true },
)(PlayerOfAddress);
