/*
 * Draws the word "or" between two lines, but only where a social sign-in is on offer.
 */
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { signIn } from '@/Device/signIn';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

import { useStyles } from './styles';

/** Stands between signing in with a password and with another account. */
export function OrLine() {
  // The hook has to run before the early return below, so that each render calls the same hooks.
  const { styles } = useStyles();
  const { google, apple } = signIn.offers;
  // One offer is enough to keep the line. With neither there is nothing to separate, and callers
  // such as Welcome can render OrLine without a check.
  if (!google && !apple) return null;
  return (
    <View style={styles.orLine}>
      <View style={styles.line} />
      <KivText color={Colors.white} style={styles.or}>
        {t('auth.or')}
      </KivText>
      <View style={styles.line} />
    </View>
  );
}
