import { View } from 'react-native';

import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Metrics, Size } from '@/Themes';

const useStyles = getStylesHook({
  card: {
    _width: Metrics.screenWidth - Size.width60,
    rowGap: 20,
    padding: 20,
    borderRadius: 15,
    backgroundColor: Colors.white4,
  },
  text: { textAlign: 'center' },
  name: { fontWeight: 'bold' },
  buttons: { flexDirection: 'row', justifyContent: 'center', columnGap: 12 },
  button: { width: 120 },
});

const NAMES = /Tavuro |Google| Apple/i;

type Props = { isVisible: boolean; onClosePressed: () => void; onCreatePressed: () => void };

/** Tells who signs in through another service that there is no password yet. */
export const CreatePasswordBySocialAccount = withMemo((props: Props) => {
  const { isVisible, onClosePressed, onCreatePressed } = props;
  const { styles, dynamicColors } = useStyles();
  return (
    <Modal isVisible={isVisible} onBackdropPress={onClosePressed}>
      <View style={styles.card}>
        <KivText parse={[{ pattern: NAMES, style: styles.name }]} style={styles.text}>
          {t('profile.create.password.by.social.account')}
        </KivText>
        <KeepClear style={styles.buttons}>
          <KivButton
            type={BUTTON_TYPE.OUTLINE_SMALL}
            color={dynamicColors.azureRadiance}
            textColor={dynamicColors.azureRadiance}
            style={styles.button}
            onPress={onClosePressed}
          >
            {t('common.cancel')}
          </KivButton>
          <KivButton
            type={BUTTON_TYPE.SOLID_SMALL}
            color={dynamicColors.azureRadiance}
            textColor={dynamicColors.white}
            style={styles.button}
            onPress={onCreatePressed}
          >
            {t('common.create')}
          </KivButton>
        </KeepClear>
      </View>
    </Modal>
  );
});
