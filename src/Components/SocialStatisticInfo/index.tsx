/*
 * Shows three totals of a post in one row, shortened by getPriceShortCurrency. Comments and shares
 * are drawn by Count, while the reaction total is drawn in place because it stands beside faces
 * instead of an icon and can be left blank.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { ReactionFaces } from '@/Components/ReactionFaces';
import { Row } from '@/Components/Row';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, TEXT_TYPE } from '@/Themes';
import { getPriceShortCurrency } from '@/Utils/numbers';

import { useStyles } from './styles';

type SocialStatisticInfoProps = {
  /**
   * Null, undefined, 0 and negative numbers all show an empty text.
   */
  totalReaction?: number | null;
  totalComment?: number | null;
  totalShare?: number | null;
  /** The most frequent reaction first. */
  reactionList?: readonly { emoticonType: EMOTICON_TYPE }[];
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Returns a fragment, so that the icon and the number become children of the group itself and
 * follow its row direction. A total of null or undefined is passed on to the formatter as it is,
 * without the check that reactions get.
 */
function Count({ iconName, total }: { iconName: string; total?: number | null }) {
  const { styles, dynamicColors } = useStyles();
  return (
    <>
      <KivIcon name={iconName} size={Size.width16} />
      <KivText type={TEXT_TYPE.TITLE_2} color={dynamicColors.black} style={styles.count}>
        {getPriceShortCurrency(total)}
      </KivText>
    </>
  );
}

/** How people have answered a post: reactions at the start of the row, comments and shares at its end. */
export const SocialStatisticInfo = withMemo((props: SocialStatisticInfoProps) => {
  // A missing list becomes an empty one, so ReactionFaces gets a list in either case.
  const { totalReaction, totalComment, totalShare, reactionList = [], containerStyle } = props;
  const { styles, dynamicColors } = useStyles();
  // Empty views of fixed width make the distances in the second group: 12 between comments and
  // shares, 8 after the shares.
  return (
    <Row style={containerStyle}>
      <View style={styles.group}>
        <ReactionFaces reactions={reactionList} />
        <KivText type={TEXT_TYPE.TITLE_2} color={dynamicColors.black} style={styles.count}>
          {totalReaction && totalReaction > 0 ? getPriceShortCurrency(totalReaction) : ''}
        </KivText>
      </View>
      <View style={styles.group}>
        <Count iconName="message-square-outline" total={totalComment} />
        <View style={styles.gap} />
        <Count iconName="square-forward-outline" total={totalShare} />
        <View style={styles.end} />
      </View>
    </Row>
  );
});
