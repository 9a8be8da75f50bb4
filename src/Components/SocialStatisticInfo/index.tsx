import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { REACTION_JSON } from '@/Constants/reactions';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, TEXT_TYPE } from '@/Themes';
import { getPriceShortCurrency } from '@/Utils/numbers';

import { useStyles } from './styles';

export type SocialStatisticInfoProps = {
  totalReaction?: number | null;
  totalComment?: number | null;
  totalShare?: number | null;
  /** The most frequent reaction first. */
  reactionList?: readonly { emoticonType: EMOTICON_TYPE }[];
  containerStyle?: StyleProp<ViewStyle>;
};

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
  const { totalReaction, totalComment, totalShare, reactionList = [], containerStyle } = props;
  const { styles, dynamicColors } = useStyles();
  return (
    <Row style={containerStyle}>
      <View style={styles.group}>
        {reactionList.map(({ emoticonType }, index) => (
          <KivImage
            key={emoticonType}
            source={REACTION_JSON[emoticonType]?.source}
            resizeMode="contain"
            style={[
              styles.reaction,
              index > 0 && styles.overlapping,
              { zIndex: reactionList.length - index },
            ]}
          />
        ))}
        <KivText
          type={TEXT_TYPE.TITLE_2}
          color={dynamicColors.black}
          style={[styles.count, reactionList.length > 1 && styles.close]}
        >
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
