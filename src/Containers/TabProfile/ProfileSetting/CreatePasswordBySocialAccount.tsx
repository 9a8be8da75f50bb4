import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

const useStyles = getStylesHook({
  card: { ...dialogBox, rowGap: 20 },
  text: { textAlign: 'center' },
  name: { fontFamily: FONT_TEXT.BOLD },
});

const NAMES = /Tavuro |Google| Apple/i;

type Props = { isVisible: boolean; onClosePressed: () => void; onCreatePressed: () => void };

/** Tells who signs in through another service that there is no password yet. */
export const CreatePasswordBySocialAccount = withMemo((props: Props) => {
  const { isVisible, onClosePressed, onCreatePressed } = props;
  const { styles } = useStyles();
  return (
    <Modal isVisible={isVisible} onBackdropPress={onClosePressed}>
      <View style={styles.card}>
        <KivText parse={[{ pattern: NAMES, style: styles.name }]} style={styles.text}>
          {t('profile.create.password.by.social.account')}
        </KivText>
        <DialogButtons
          confirmText={t('common.create')}
          onCancel={onClosePressed}
          onConfirm={onCreatePressed}
        />
      </View>
    </Modal>
  );
});
