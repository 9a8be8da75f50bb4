import { useEffect, useState } from 'react';
import type { TextProps } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getVersionTavuro } from '@/Utils/deviceInfo';

const centred = { textAlign: 'center' } as const;

/** The version of the app, in white: it stands on pictures. */
export const VersionText = withMemo(({ style, ...rest }: TextProps) => {
  const [version, setVersion] = useState('');
  useEffect(() => {
    getVersionTavuro().then(setVersion, () => undefined);
  }, []);
  return (
    <KivText type={TEXT_TYPE.TAG} color={Colors.white} {...rest} style={[centred, style]}>
      {`${t('common.version')} `}
      <KivText type={TEXT_TYPE.TITLE_2} color={Colors.azureRadiance}>
        {version}
      </KivText>
    </KivText>
  );
});
