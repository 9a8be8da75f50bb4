import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { REACTION_JSON } from '@/Constants/reactions';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { padding: 1.5, borderRadius: 12, backgroundColor: Colors.white },
  face: { width: 18, height: 18 },
  overlapping: { marginLeft: -5 },
});

/** The most frequent kind first. */
type Props = { reactions: readonly { emoticonType: EMOTICON_TYPE }[] };

/** The kinds of reactions that something got, one over the edge of the next. */
export const ReactionFaces = withMemo(({ reactions }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={styles.row}>
      {reactions.map(({ emoticonType }, index) => (
        <View
          key={emoticonType}
          style={[styles.ring, index > 0 && styles.overlapping, { zIndex: reactions.length - index }]}
        >
          <KivImage source={REACTION_JSON[emoticonType]?.source} resizeMode="contain" style={styles.face} />
        </View>
      ))}
    </View>
  );
});
