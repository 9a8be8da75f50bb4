/*
 * Draws the small picture at the side of a message, from the message's own attachment or from the
 * post that it points to. The post comes out of the store by the message's postId, while the view
 * asks for it anew; what the store then holds reaches the view through the same selector. Messages
 * of other types than those with a picture end at null.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { PlayMark } from '@/Components/Media/PlayMark';
import { isClosed } from '@/Components/PostCover/isClosed';
import { MESSAGE_TYPE } from '@/Config/messages';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { MessageRecord } from '@/State/Message';
import { PostSelectors } from '@/State/Post';
import { Colors } from '@/Themes';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { getImageRatio, isVideo } from '@/Utils/mediaItem';

import { useFreshPost } from './useFreshPost';

/**
 * Typed as unknown[] so that includes takes a messageType of any type, also the undefined of a
 * partial message.
 */
const WITH_PICTURE: unknown[] = [MESSAGE_TYPE.MEDIA, MESSAGE_TYPE.SHARE_POST, MESSAGE_TYPE.STICKER];
export const hasPicture = ({ messageType }: Partial<MessageRecord>) => WITH_PICTURE.includes(messageType);

const useStyles = getStylesHook({
  box: { height: '100%', aspectRatio: 1, marginRight: 10 },
  framed: { borderWidth: 1, borderRadius: 7, borderColor: Colors.black01, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});

type OwnProps = { message: MessageRecord; onPress?: () => void };
const mapStateToProps = (
  store: Parameters<ReturnType<typeof PostSelectors.selectPostById>>[0],
  { message }: OwnProps,
) => {
  // A closed post is handed on as undefined, so neither its media nor its writer's avatar can be
  // drawn; what the attachment holds still can.
  const post = PostSelectors.selectPostById(message.postId)(store);
  return { post: isClosed(post) ? undefined : post };
};

/** A small picture of what a message shows; nothing for one of words alone. */
const LeftInfoView = withMemo(({ message, post, onPress }: OwnProps & BoundProps<typeof mapStateToProps>) => {
  const { styles } = useStyles();
  // Stands before the early return because hooks must run in the same order on each render.
  // Without a postId it asks for nothing.
  useFreshPost(message.postId);
  if (!hasPicture(message)) return null;
  const [attachment] = message.attachments ?? [];
  const postMedia = post?.mediaContents?.[0];
  const isSticker = message.messageType === MESSAGE_TYPE.STICKER;
  // The first that is not empty wins, and || lets an empty string fall through as well. A shared
  // post without attachment and media thus shows its creator's avatar; the attachment's uri is
  // taken when even that is missing.
  const source =
    attachment?.urlTiny ||
    attachment?.urlBackground ||
    postMedia?.urlBackground ||
    postMedia?.urlBlur ||
    post?.creator?.avatar ||
    attachment?.uri;
  const content = (
    <>
      <KivImage
        source={source}
        pictureBlur={attachment?.urlBlur ?? postMedia?.urlBlur}
        resizeMode={isSticker ? 'contain' : 'cover'}
        style={styles.picture}
      />
      {(isVideo(attachment) || isVideo(postMedia)) && <PlayMark size={30} />}
    </>
  );
  // The later style wins: a sticker replaces the square of box by its own ratio and has no frame,
  // the others stay square and framed.
  const box = [styles.box, isSticker ? { aspectRatio: getImageRatio(attachment) } : styles.framed];
  return onPress ? (
    <ButtonPreventDoubleClick style={box} onPress={onPress}>
      {content}
    </ButtonPreventDoubleClick>
  ) : (
    <View style={box}>{content}</View>
  );
});

export const LeftInfo = connectV2(mapStateToProps)(LeftInfoView);
