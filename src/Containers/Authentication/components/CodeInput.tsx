import { KivInput, type KivInputProps } from '@/Components/KivInput';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { t } from '@/Locales';

/** The field for a code from a mail. */
export const CodeInput = (props: KivInputProps) => (
  <KivInput
    placeholder={t('auth.enter.verify.code')}
    accessibilityLabel={t('auth.enter.verify.code')}
    autoCapitalize="characters"
    autoCorrect={false}
    autoComplete="one-time-code"
    maxLength={TEXT_LENGTH.MAX_VERIFY_CODE}
    {...props}
  />
);
