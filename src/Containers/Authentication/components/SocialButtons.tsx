/*
 * Draws up to two outlined buttons that share one look and hand their presses to the caller's
 * callbacks. `signIn.offers` decides which of them appear, and with neither the component renders
 * nothing, not even its container.
 */
import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import type { ViewAnimations } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { signIn } from '@/Device/signIn';
import { useColors } from '@/HOOK/useColors';
import { t } from '@/Locales';
import { Images } from '@/Themes';

import { useStyles } from './styles';

/**
 * The places in `entering` are fixed: with Apple alone, its button still takes the second one.
 */
type Props = {
  onGoogle: () => void;
  onApple: () => void;
  /** How the two buttons appear, in their order. */
  entering?: [google: ViewAnimations['entering'], apple: ViewAnimations['entering']];
};

/** Signs in with a Google or an Apple account, where that is offered. */
export function SocialButtons({ onGoogle, onApple, entering = [undefined, undefined] }: Props) {
  const { styles } = useStyles();
  const { black, white } = useColors();
  const { google, apple } = signIn.offers;
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!google && !apple) return null;
  // Spread first, so a prop written after it would win over the shared one.
  const look = { type: BUTTON_TYPE.OUTLINE, color: white, textColor: black, style: styles.socialButton };
  return (
    <KeepClear style={styles.socialButtons}>
      {google && (
        <KivButton
          {...look}
          icon={Images.google}
          iconStyle={styles.mark}
          entering={entering[0]}
          onPress={onGoogle}
        >
          {t('auth.signin.google')}
        </KivButton>
      )}
      {apple && (
        <KivButton {...look} icon="apple" entering={entering[1]} onPress={onApple}>
          {t('auth.signin.apple')}
        </KivButton>
      )}
    </KeepClear>
  );
}
