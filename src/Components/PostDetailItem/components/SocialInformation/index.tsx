/*
 * Shows the row of like, comment and share counts of a post and hands each press to the callback
 * that its parent gave. The likes stand on the left with the reaction faces, the comments and
 * shares are pushed to the right, and a count that is not above zero is left out.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { ReactionFaces } from '@/Components/ReactionFaces';
import { defaultEmoticon } from '@/Config/emoticons';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { PostRecord } from '@/State/Post';
import { TEXT_TYPE } from '@/Themes';
import { formatNumberCurrency } from '@/Utils/numbers';
import { isPlural } from '@/Utils/textFormat';

import { useStyles } from './styles';

type SocialInformationProps = {
  social?: Partial<PostRecord['social']>;
  onPressReactions?: () => void;
  onPressComment?: () => void;
  onPressShare?: () => void;
};

/** How people have answered a post; each number opens its list. */
export const SocialInformation = withMemo((props: SocialInformationProps) => {
  const { social = {}, onPressReactions, onPressComment, onPressShare } = props;
  const { totalLike = 0, totalComment = 0, totalShare = 0, reactions } = social;
  const { styles } = useStyles();

  // With nothing to count the whole row goes, so its minimum height of 44 leaves no empty band.
  if (totalLike <= 0 && totalComment <= 0 && totalShare <= 0) return null;

  // Gives false for a count of zero or less, which React renders as nothing; the comparison
  // matters, as a bare 0 would reach the View as text.
  const counter = (total: number, word: string, onPress?: () => void) =>
    total > 0 && (
      <ButtonPreventDoubleClick style={styles.counter} onPress={onPress}>
        <KivText type={TEXT_TYPE.TIPS_4}>{isPlural(total, word.toLowerCase())}</KivText>
      </ButtonPreventDoubleClick>
    );

  return (
    <View style={styles.row}>
      {totalLike > 0 && (
        <ButtonPreventDoubleClick
          style={styles.reactions}
          accessibilityLabel={t('common.number.like', { count: totalLike })}
          onPress={onPressReactions}
        >
          <ReactionFaces reactions={reactions?.length ? reactions : defaultEmoticon} />
          <KivText type={TEXT_TYPE.TIPS_4}>{formatNumberCurrency(totalLike)}</KivText>
        </ButtonPreventDoubleClick>
      )}
      <View style={styles.counters}>
        {counter(totalComment, t('common.comment'), onPressComment)}
        {counter(totalShare, t('common.share'), onPressShare)}
      </View>
    </View>
  );
});
