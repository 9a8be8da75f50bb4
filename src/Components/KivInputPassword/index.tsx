/*
 * Wraps the common text field for passwords and keeps only whether the letters are hidden, which
 * they are at first.
 */
import { useState } from 'react';

import { KivInput, type KivInputProps } from '@/Components/KivInput';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

/** A text field with hidden letters and an eye that shows them. */
export const KivInputPassword = withMemo((props: KivInputProps) => {
  const { gray } = useColors();
  const [isHidden, setIsHidden] = useState(true);
  // Callers may override the three settings before `props`, but not the hiding or the eye after
  // them, which must change together.
  return (
    <KivInput
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      {...props}
      secureTextEntry={isHidden}
      rightIconProps={{
        name: isHidden ? 'eye-off' : 'eye-on',
        color: gray,
        accessibilityLabel: t('control.show.password'),
        isOn: !isHidden,
      }}
      onPressRightIcon={() => setIsHidden(!isHidden)}
    />
  );
});
