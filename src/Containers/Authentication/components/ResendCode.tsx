/*
 * Shows a countdown in seconds beside a button that stays disabled until it reaches zero. An end
 * time in milliseconds is the source; a one-second interval works out the seconds left from it and
 * stores them for the render. A press starts the next round by moving the end time, which makes
 * the effect replace its interval.
 */
import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './ResendCode.styles';

type Props = {
  /** Seconds between two requests. */
  time: number;
  onResendCode: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Asks for another code, once the seconds since the last one have run out. */
export const ResendCode = withMemo(({ time, onResendCode, containerStyle }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // A later change of `time` counts from the next press only.
  const [secondsLeft, setSecondsLeft] = useState(time);
  const [end, setEnd] = useState(() => Date.now() + time * 1000);

  // By the clock: timers stand still while the user reads the mail in another app.
  useEffect(() => {
    const timer = setInterval(() => {
      // Rounding hides late ticks: 58,990 ms left shows 59, where cutting off would show 58. After
      // a long pause the difference is negative, and the lower bound turns it into 0.
      const seconds = Math.max(0, Math.round((end - Date.now()) / 1000));
      setSecondsLeft(seconds);
      if (!seconds) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  const resend = () => {
    // Set at once, so that the button is disabled before the first tick, a second later.
    setSecondsLeft(time);
    setEnd(Date.now() + time * 1000);
    onResendCode();
  };
  const isWaiting = secondsLeft > 0;
  return (
    <View style={styles.row}>
      {isWaiting && (
        <View style={[styles.badge, containerStyle]}>
          <KivText type={TEXT_TYPE.TIPS_3} style={styles.seconds}>
            {`${secondsLeft}s`}
          </KivText>
        </View>
      )}
      <ButtonPreventDoubleClick disabled={isWaiting} style={styles.button} onPress={resend}>
        <KivText
          type={TEXT_TYPE.TITLE_1}
          color={isWaiting ? dynamicColors.gray : dynamicColors.azureRadiance}
        >
          {t('auth.forgot.password.resend')}
        </KivText>
      </ButtonPreventDoubleClick>
    </View>
  );
});
