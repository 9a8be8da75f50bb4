/*
 * Shows a bottom panel with two date fields and keeps the period that was last applied in its
 * state. The form is built on that period and is reset whenever the panel is about to show. A
 * successful submit stores the period, hands it to the caller and then asks for the panel to be
 * closed.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInputDate } from '@/Components/KivInputDate';
import { BottomPanel } from '@/Components/modalKit/BottomPanel';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useForm } from '@/HOOK/useForm';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldProps } from '@/Utils/forms';

import { validatePeriod, type Period } from './validatePeriod';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', columnGap: 12, marginHorizontal: 16 },
  half: { flex: 1 },
  buttons: { marginTop: 16 },
});

/**
 * The period without days: the form starts from it, and the reset button puts it back.
 */
const always: Period = { startTime: '', endTime: '' };

type Props = { isVisible: boolean; onCloseModal: () => void; onApply: (period: Period) => void };

/** Lets the user choose the days on which a voucher shall count; they stay as long as the screen. */
export const ModalFilterVoucher = withMemo(({ isVisible, onCloseModal, onApply }: Props) => {
  const { styles } = useStyles();
  const [applied, setApplied] = useState(always);
  // Taken once, at the first render, so both fields get the same `Date` object every time.
  // `validatePeriod` asks for the current day itself at each check.
  const [today] = useState(() => new Date());
  const form = useForm<Period>(applied, validatePeriod, (period) => {
    setApplied(period);
    onApply(period);
    onCloseModal();
  });
  // Describes the applied period, not the fields; one day is enough to count. It turns the left
  // button from "cancel" into "reset", which only empties the fields: the panel stays open, and
  // the caller hears nothing until the user applies.
  const isFiltered = !!(applied.startTime || applied.endTime);
  return (
    <BottomPanel
      title={t('common.filter')}
      isVisible={isVisible}
      onModalWillShow={form.reset}
      onCloseModal={onCloseModal}
    >
      <View style={styles.row}>
        <KivInputDate
          {...getFieldProps('startTime', form)}
          label={{ name: `${t('common.start.day')}:` }}
          minimumDate={today}
          containerStyle={styles.half}
        />
        <KivInputDate
          {...getFieldProps('endTime', form)}
          label={{ name: `${t('common.end.day')}:` }}
          minimumDate={today}
          containerStyle={styles.half}
        />
      </View>
      <View style={[styles.row, styles.buttons]}>
        <KivButton
          type={BUTTON_TYPE.OUTLINE_SMALL}
          style={styles.half}
          onPress={() => (isFiltered ? form.setValues(always) : onCloseModal())}
        >
          {t(isFiltered ? 'common.reset' : 'common.cancel')}
        </KivButton>
        <KivButton type={BUTTON_TYPE.SOLID_SMALL} style={styles.half} onPress={() => void form.submit()}>
          {t('common.apply')}
        </KivButton>
      </View>
    </BottomPanel>
  );
});
