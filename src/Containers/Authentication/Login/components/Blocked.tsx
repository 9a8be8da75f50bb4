/*
 * Shows a blocked user the description of their situation, with one phrase in it that can be
 * pressed, and a button to contact support. It keeps no state: both presses go straight to the
 * callbacks in the props.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { ParsedText } from '@/Components/ParsedText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { textShade } from '@/Containers/Authentication/components';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = { onPolicyPressed: () => void; onContactPressed: () => void };

export const Blocked = withMemo(({ onPolicyPressed, onContactPressed }: Props) => {
  const { styles } = useStyles();
  // The translated phrase is itself the pattern, so the link shows only where that phrase matches
  // the translated description. Characters such as `.` or `?` in a translation act as pattern
  // syntax.
  const policy = {
    pattern: new RegExp(t('auth.blocked.policy')),
    style: { color: Colors.malibu },
    onPress: onPolicyPressed,
  };
  return (
    <View>
      <ParsedText
        type={TEXT_TYPE.BODY_1}
        color={Colors.white}
        style={[textShade, styles.blockedText]}
        parse={[policy]}
      >
        {t('auth.blocked.description')}
      </ParsedText>
      <KivButton type={BUTTON_TYPE.SOLID} style={styles.contact} onPress={onContactPressed}>
        {t('auth.login.contact.and.support')}
      </KivButton>
    </View>
  );
});
