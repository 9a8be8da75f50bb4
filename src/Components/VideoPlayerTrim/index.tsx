import type { ComponentType } from 'react';

import { BackUpUserActionActions, BackUpUserActionSelectors } from '@/State/BackUpUserAction';
import { connectV2 } from '@/Utils/connect';

import type { BoundTrimProps, VideoPlayerTrimProps } from './types';
import { VideoPlayerTrim as TrimView } from './VideoPlayerTrim';

export type { VideoPlayerTrimHandle } from './types';

const TrimOfAddress = (props: BoundTrimProps) => <TrimView key={props.uri} {...props} />;

/** Plays one stretch of a video. */
export const VideoPlayerTrim: ComponentType<VideoPlayerTrimProps> = connectV2(
  { isGlobalMuted: BackUpUserActionSelectors.selectIsGlobalMuted },
  { changeMutedState: BackUpUserActionActions.saveVideoMuteState },
  null,
  { forwardRef: true },
)(TrimOfAddress);

export default VideoPlayerTrim;
