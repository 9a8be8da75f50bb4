import { StyleSheet, View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, KivStyleSheet, Size, TEXT_TYPE } from '@/Themes';

const styles = KivStyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black04,
  },
  line: { marginVertical: 8 },
});

/** Lies over the picture of a card whose record has been blocked: give it as `OverlayImageComponent`. */
export const LockCover = withMemo(() => (
  <View style={styles.cover}>
    <KivIcon name="lock" size={Size.width26} color={Colors.white} />
  </View>
));

/** Says below the card's texts that its record has been blocked; by itself it speaks of a place. */
export const BlockedLine = withMemo(({ text = t('common.location.blocked') }: { text?: string }) => (
  <KivText type={TEXT_TYPE.TIPS_2} color={Colors.sunsetOrange} style={styles.line}>
    {text}
  </KivText>
));
