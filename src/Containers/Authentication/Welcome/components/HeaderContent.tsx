/*
 * Shows the greeting and the line under it at the top of the welcome screen. Both flip in
 * together, 200 ms after they mount, while the buttons below arrive one by one.
 */
import { View } from 'react-native';
import { FlipInXUp } from 'react-native-reanimated';

import { KivText } from '@/Components/KivText';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../Welcome.styles';

const APPEAR = FlipInXUp.delay(200);

export function HeaderContent() {
  const { styles } = useStyles();
  // One set of props keeps colour, style and animation the same for both texts. Only the type and
  // the header role differ.
  const shared = { color: Colors.white, style: styles.centred, entering: APPEAR };
  return (
    <View style={styles.heading}>
      <KivText {...shared} type={TEXT_TYPE.HEADING_1} accessibilityRole="header">
        {t('auth.welcome')}
      </KivText>
      <KivText {...shared} type={TEXT_TYPE.TITLE_1}>
        {t('auth.description')}
      </KivText>
    </View>
  );
}
