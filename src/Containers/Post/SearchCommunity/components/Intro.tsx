/*
 * Draws a centred picture above a translated line of text, taking no props and keeping no state.
 */
import { Image, View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, KivStyleSheet, TEXT_TYPE } from '@/Themes';

/**
 * Nothing here depends on the theme, so the sheet is made once when the module loads and needs no
 * styles hook.
 */
const styles = KivStyleSheet.create({
  block: { alignItems: 'center', rowGap: 12, marginTop: 150, paddingHorizontal: 40 },
  picture: { width: 169, height: 169 },
  text: { textAlign: 'center' },
});

/** What can be searched for, until something is. */
export const Intro = withMemo(() => (
  <View style={styles.block}>
    <Image source={Images.pita_question} resizeMode="contain" style={styles.picture} alt="" />
    <KivText type={TEXT_TYPE.TITLE_1} style={styles.text}>
      {t('community.introduce')}
    </KivText>
  </View>
));
