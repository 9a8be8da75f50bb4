/*
 * Draws the content of one tab: the face of a reaction, or the word for all kinds, followed by the
 * count. The focused tab differs in text colour and background.
 */
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { REACTION_JSON } from '@/Constants/reactions';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import type { ReactionTab } from './getReactionTabs';
import { useStyles } from './styles';

type Props = { tab: ReactionTab; isFocused: boolean };

/** A kind of reaction and how many have given it. */
export const TabLabel = withMemo(({ tab, isFocused }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const color = isFocused ? dynamicColors.azureRadiance : dynamicColors.black;
  // An id that the table does not hold leaves this undefined, and the text for all kinds is drawn
  // instead of a picture. The tab for all kinds, which has no emoticonId, takes that way.
  const reaction = REACTION_JSON[tab.emoticonId ?? ''];
  return (
    <View style={[styles.label, isFocused && styles.labelFocused]}>
      {reaction ? (
        <KivImage source={reaction.source} resizeMode="contain" style={styles.face} />
      ) : (
        <KivText type={TEXT_TYPE.BUTTON_2} color={color}>
          {t('common.all')}
        </KivText>
      )}
      <KivText type={TEXT_TYPE.TIPS_2} color={color}>
        {tab.emotionTotal}
      </KivText>
    </View>
  );
});
