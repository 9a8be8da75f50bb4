import { KeepClear } from '@/Components/KeepClear';
import { KivInput, type KivInputProps } from '@/Components/KivInput';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { t } from '@/Locales';

/** A pasted code brings blanks along, which would take the place of its last letters. */
const clean = (text: string) => text.replaceAll(/\s/g, '').slice(0, TEXT_LENGTH.MAX_VERIFY_CODE);

/** The field for a code from a mail. */
export const CodeInput = ({ onChangeText, ...rest }: KivInputProps) => (
  <KeepClear>
    <KivInput
      placeholder={t('auth.enter.verify.code')}
      accessibilityLabel={t('auth.enter.verify.code')}
      autoCapitalize="characters"
      autoCorrect={false}
      autoComplete="one-time-code"
      onChangeText={(text) => onChangeText?.(clean(text))}
      {...rest}
    />
  </KeepClear>
);
