import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { isClosed } from '@/Components/CardPostProfile/isClosed';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Media } from '@/Components/Media';
import { MentionText } from '@/Components/MentionText';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { formatPostProfile, PostSelectors } from '@/State/Post';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

const SHADE = [Colors.transparent, Colors.black04, Colors.black04] as const;
const STOPS = [0, 0.8, 1] as const;

export type CardPostTimeOrLocationProfileProps = {
  /** The post that stands for the group. */
  postId: number;
  /** The month or the country. */
  title: string;
  onPress: () => void;
};

/** A month or a country of a profile's posts. */
export const CardPostTimeOrLocationProfile = withMemo((props: CardPostTimeOrLocationProfileProps) => {
  const { postId, title, onPress } = props;
  const { styles } = useStyles();
  const post = useAppSelector(PostSelectors.selectPostById(postId));
  const { displayPicture, backgroundPost } = formatPostProfile(post);
  const { picture, pictureBlur, type, content } = displayPicture;

  return (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.card} accessibilityLabel={title} onPress={onPress}>
      {isClosed(post) ? (
        <View style={[styles.middle, styles.closed]}>
          <KivIcon name="lock" size={Size.width30} color={styles.closedText.color as string} />
          <KivText style={styles.closedText}>{t('post.content.not.show')}</KivText>
        </View>
      ) : (
        <Media url={picture} urlBlur={pictureBlur} resourceType={type} mediaStyle={styles.picture}>
          {!!content && (
            <View style={styles.middle} pointerEvents="none">
              <MentionText
                content={content}
                numberOfLines={3}
                hideShowMore
                disablePress
                containerStyle={styles.text}
                textStyleProps={[styles.words, !!backgroundPost?.color && { color: backgroundPost.color }]}
                colorMentionUser={backgroundPost?.colorMentionUser ?? undefined}
                colorMentionLocation={backgroundPost?.colorMentionLocation ?? undefined}
              />
            </View>
          )}
        </Media>
      )}
      <LinearGradient colors={SHADE} locations={STOPS} style={styles.shade} pointerEvents="none" />
      <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1} style={styles.title}>
        {title}
      </KivText>
    </ButtonPreventDoubleClick>
  );
});
