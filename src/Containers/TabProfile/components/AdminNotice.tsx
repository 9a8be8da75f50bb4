import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Colors, Device, Size } from '@/Themes';

import { SenderRow } from './SenderRow';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  scroll: { flex: 1 },
  texts: { rowGap: 12, padding: 12 },
  item: {
    pointerEvents: 'none',
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.mineShaft },
  },
  button: { marginHorizontal: 12, marginTop: 8, _marginBottom: Device.BOTTOM_BAR_HEIGHT + Size.width16 },
}));

type Props = {
  /** Why something was locked, already translated. */
  content?: string;
  /** When it was locked; without it, today. */
  date?: string | null;
  /** What was locked. It takes no presses. */
  children: ReactNode;
};

/** Tells the user that the team has locked something of theirs, and how to object. */
export const AdminNotice = withMemo(({ content, date, children }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={styles.screen}>
      <Header title={t('common.notification')} />
      <ScrollView style={styles.scroll}>
        <View style={styles.texts}>
          <SenderRow name={t('common.tavuro.admin')} date={date} />
          <KivText>{content}</KivText>
          <KivText>{t('notification.location.not.available.send.feedback')}</KivText>
        </View>
        <View style={styles.item}>{children}</View>
      </ScrollView>
      <KivButton
        type={BUTTON_TYPE.SOLID}
        style={styles.button}
        onPress={() => push(ROUTE_NAME.PROFILE_SEND_FEEDBACK)}
      >
        {t('common.feedback')}
      </KivButton>
    </View>
  );
});
