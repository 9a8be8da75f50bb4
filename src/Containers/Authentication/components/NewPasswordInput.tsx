import type { KivInputProps } from '@/Components/KivInput';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { useColors } from '@/HOOK/useColors';
import { t } from '@/Locales';

/** The field for a password to be set. Its rule stands under it and turns red when it is broken. */
export function NewPasswordInput({ message, ...rest }: KivInputProps) {
  const { gray, sunsetOrange } = useColors();
  return (
    <KivInputPassword
      autoComplete="new-password"
      returnKeyType="done"
      maxLength={TEXT_LENGTH.MAX_PASSWORD}
      hintText={t('auth.forgot.password.hint.password')}
      hintTextColor={message && rest.touched ? sunsetOrange : gray}
      {...rest}
    />
  );
}
