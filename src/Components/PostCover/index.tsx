/*
 * Draws the tile of a post in a grid. A hidden post ends early with a lock; otherwise
 * formatPostProfile boils the post down to one picture, its words and an optional background, and
 * the words are laid over the picture. Whether a post is closed is decided in isClosed, which is
 * exported again here so that others can apply the same rule.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Media } from '@/Components/Media';
import { MentionText } from '@/Components/MentionText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { formatPostProfile, type PostRecord } from '@/State/Post';
import { Colors, Size } from '@/Themes';

import { isClosed } from './isClosed';

export { isClosed } from './isClosed';

/**
 * `middle` spans the whole tile so that the words are centred over the picture, whatever its size.
 * `text` then keeps them to 70% of the width.
 */
const useStyles = getStylesHook({
  closed: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 8, paddingHorizontal: 8 },
  closedText: { textAlign: 'center', color: Colors.mineShaft },
  picture: {
    width: '100%',
    height: '100%',
    _backgroundColor: Colors.lilyWhite,
    dark: { _backgroundColor: Colors.tundora },
  },
  middle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { width: '70%', textAlign: 'center' },
  words: { textAlign: 'center', color: Colors.black },
  // A picture is the same in both schemes.
  onPicture: { _color: Colors.black },
  small: { fontSize: 14, lineHeight: 26 },
  smallMention: { fontSize: 14 },
});

type PostCoverProps = {
  /**
   * With null and no isHidden the lock is shown, since isClosed counts a post that is gone as
   * closed.
   */
  post: PostRecord | null;
  /** Shows a lock, as for any post that is closed. */
  isHidden?: boolean;
  /** Set for the small tiles of which three stand in a row. */
  isSmall?: boolean;
};

/** What stands for a whole post in the grids of a profile: its first picture, its words, or a lock. */
export const PostCover = withMemo(({ post, isHidden = isClosed(post), isSmall }: PostCoverProps) => {
  // The default is worked out only when isHidden is undefined. A passed true locks even an open
  // post, and a passed false skips isClosed altogether. By default a shared post is judged by its
  // source too: if the source has a plan that is not public, the tile is locked although the post
  // itself is open.
  const { styles } = useStyles();
  // Returns before the post is formatted, so nothing of a hidden post is read for drawing.
  if (isHidden)
    return (
      <View style={styles.closed}>
        <KivIcon name="lock" size={Size.width24} color={styles.closedText.color as string} />
        <KivText style={styles.closedText}>{t('post.content.not.show')}</KivText>
      </View>
    );
  // One picture and one text stand for the post, however many medias it has.
  const { displayPicture, backgroundPost } = formatPostProfile(post);
  const { picture, pictureBlur, type, content } = displayPicture;
  // A post may have no background; taking fields from null would throw, so an empty object steps
  // in and the colours are undefined.
  const { color, colorMentionUser, colorMentionLocation } = backgroundPost ?? {};
  // Later text styles win. On a picture the words first get the colour of `onPicture`, but a
  // colour from the background comes last and replaces it. Small tiles change the size of words
  // and mentions alike.
  return (
    <Media url={picture} urlBlur={pictureBlur} resourceType={type} mediaStyle={styles.picture}>
      {!!content && (
        <View style={styles.middle} pointerEvents="none">
          <MentionText
            content={content}
            numberOfLines={3}
            disablePress
            hideShowMore
            containerStyle={styles.text}
            textStyleProps={[
              styles.words,
              !!picture && styles.onPicture,
              isSmall && styles.small,
              !!color && { color },
            ]}
            textMentionStyleProps={isSmall && styles.smallMention}
            colorMentionUser={colorMentionUser ?? undefined}
            colorMentionLocation={colorMentionLocation ?? undefined}
          />
        </View>
      )}
    </Media>
  );
});
