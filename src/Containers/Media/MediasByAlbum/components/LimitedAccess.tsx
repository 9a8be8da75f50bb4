import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { orElse } from '@/Device/crashReporting/orElse';
import { library } from '@/Device/library';
import { useHandlers } from '@/HOOK/useHandlers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../MediasByAlbum.styles';

type Props = {
  /** The albums have been read: before that the user may still be asked for access, and it may change with them. */
  isRead: boolean;
  onChange: () => void;
};

/** For those who let the app see a part of their library: what is missing here can be added. */
export const LimitedAccess = withMemo(({ isRead, onChange }: Props) => {
  const { styles } = useStyles();
  const [isLimited, setLimited] = useState(false);
  const { read, choose } = useHandlers({
    async read() {
      setLimited((await library.requestPermission()).accessLevel === 'limited');
    },
    async choose() {
      await library.chooseVisible();
      onChange();
    },
  });
  useEffect(() => {
    if (isRead) read().catch(orElse(undefined));
  }, [read, isRead]);
  if (!isLimited) return null;
  return (
    <View style={styles.limited}>
      <KivText type={TEXT_TYPE.TIPS_1} style={styles.limitedText}>
        {t('media.picker.limited')}
      </KivText>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={() => void choose().catch(orElse(undefined))}>
        {t('media.picker.limited.more')}
      </KivButton>
    </View>
  );
});
