/*
 * Fills a page with the logo bar, a title and two paragraphs of thanks. It keeps no state: the
 * close button and the backdrop both call `onClosePressed`, and the notice goes when the parent
 * changes `isVisible`.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { LogoBar } from './LogoBar';
import { useStyles } from './styles';

type Props = { isVisible: boolean; onClosePressed: () => void };

/** Thanks for an unblock request. */
export const ReportSuccessModal = withMemo(({ isVisible, onClosePressed }: Props) => {
  const { styles } = useStyles();
  // The close button is a child of `LogoBar`, but `barRight` positions it absolutely. It takes no
  // room in the bar, so the logo stays centred however long the translated label is.
  return (
    <Modal isVisible={isVisible} onBackdropPress={onClosePressed}>
      <View style={styles.page}>
        <LogoBar>
          <KivButton
            type={BUTTON_TYPE.ONLY_TEXT_SMALL}
            textStyle={styles.close}
            style={styles.barRight}
            onPress={onClosePressed}
          >
            {t('common.close')}
          </KivButton>
        </LogoBar>
        <View style={styles.content}>
          <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header">
            {t('auth.blocked.report.success.title')}
          </KivText>
          <KivText type={TEXT_TYPE.BODY_1} style={styles.grey}>
            {t('auth.blocked.report.thanks')}
          </KivText>
          <KivText type={TEXT_TYPE.BODY_1} style={styles.grey}>
            {t('auth.blocked.report.description')}
          </KivText>
        </View>
      </View>
    </Modal>
  );
});
