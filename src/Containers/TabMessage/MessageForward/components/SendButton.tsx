import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

import type { SendStatus } from '../useForwarding';

const useStyles = getStylesHook({ button: { width: 90, shadowOpacity: 0, elevation: 0 } });

type Props = { status?: SendStatus; onPress: () => void };

export const SendButton = withMemo(({ status, onPress }: Props) => {
  const { styles } = useStyles();
  return (
    <KivButton
      type={BUTTON_TYPE.SOLID_SMALL}
      color={Colors.azureRadiance}
      textColor={Colors.white}
      style={styles.button}
      loading={status === 'sending'}
      disabled={status === 'sent'}
      onPress={onPress}
    >
      {t(status === 'sent' ? 'common.sent' : 'common.send')}
    </KivButton>
  );
});
