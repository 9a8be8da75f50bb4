/*
 * Shows a translated label followed by the version number, which is read once after the first
 * render. Until it arrives the label stands alone.
 */
import { useEffect, useState } from 'react';
import type { TextProps } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getVersionTavuro } from '@/Utils/deviceInfo';

const centred = { textAlign: 'center' } as const;

type Props = TextProps & { numberColor?: string };

/** The version of the app. Its colours are for pictures unless others are given. */
export const VersionText = withMemo(({ style, numberColor = Colors.malibu, ...rest }: Props) => {
  const [version, setVersion] = useState('');
  useEffect(() => {
    // A failed read is swallowed, so the number just stays empty and no rejection goes unhandled.
    getVersionTavuro().then(setVersion, () => undefined);
  }, []);
  // The rest props come after the type and colour and can replace both; a given style is merged
  // over the centring.
  return (
    <KivText type={TEXT_TYPE.TAG} color={Colors.white} {...rest} style={[centred, style]}>
      {`${t('common.version')} `}
      <KivText type={TEXT_TYPE.TITLE_2} color={numberColor}>
        {version}
      </KivText>
    </KivText>
  );
});
