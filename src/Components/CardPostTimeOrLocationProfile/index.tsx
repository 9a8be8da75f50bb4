import { LinearGradient } from 'expo-linear-gradient';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { PostCover } from '@/Components/PostCover';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { PostSelectors } from '@/State/Post';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

const SHADE = [Colors.transparent, Colors.black04, Colors.black04] as const;
const STOPS = [0, 0.8, 1] as const;

type CardPostTimeOrLocationProfileProps = {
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
  return (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.card} accessibilityLabel={title} onPress={onPress}>
      <PostCover post={post} />
      <LinearGradient colors={SHADE} locations={STOPS} style={styles.shade} pointerEvents="none" />
      <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1} style={styles.title}>
        {title}
      </KivText>
    </ButtonPreventDoubleClick>
  );
});
