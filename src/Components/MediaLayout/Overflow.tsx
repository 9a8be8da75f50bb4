import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

/** Over the last tile: how many media have no tile. */
export function Overflow({ count }: { count: number }) {
  const { styles } = useStyles();
  return (
    <View style={styles.overflow}>
      <KivText type={TEXT_TYPE.TITLE_1} color={Colors.white}>{`+${count}`}</KivText>
    </View>
  );
}
