/*
 * Connects the media screen to the store: the rows of the conversation in the route go in as
 * props, with the actions that request more.
 */
import type { ScreenOf } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { MessageMedia } from './MessageMedia';

type ScreenProps = ScreenOf<'MESSAGE_MEDIA'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const code = route.params?.conversationCode;
  return {
    images: MessageSelectors.selectImages(code)(store),
    videos: MessageSelectors.selectVideos(code)(store),
    links: MessageSelectors.selectLinks(code)(store),
  };
};
/**
 * Each of these is passed to a list as its ask function, so it must accept conversationCode,
 * lastTs and callback.
 */
const mapDispatchToProps = {
  getImageRequest: MessageActions.getImageStoreRequest,
  getVideoRequest: MessageActions.getVideoStoreRequest,
  getLinkRequest: MessageActions.getLinkStoreRequest,
};

/**
 * Derived from both mappings, so a new entry reaches the screen's type by itself. The screen
 * imports it as a type, which leaves no import cycle at run time.
 */
export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MessageMedia);
