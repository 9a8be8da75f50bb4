/*
 * Offers a bottom panel for choosing a period, as a hook that returns a render function and a
 * function to open it. Two sets of days exist side by side: the draft in the form and the applied
 * period, which changes on a submit alone. The caller has to place renderModalFilterVoucher() in
 * its own tree, or opening has nothing to show.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInputDate } from '@/Components/KivInputDate';
import { BottomPanel } from '@/Components/modalKit/BottomPanel';
import { useOpening } from '@/Components/modalKit/useOpening';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useForm } from '@/HOOK/useForm';
import { t } from '@/Locales';
import { getFieldProps } from '@/Utils/forms';

import { validatePeriod } from './validatePeriod';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', columnGap: 12, marginHorizontal: 16 },
  half: { flex: 1 },
  buttons: { marginTop: 16 },
});

export type Period = { startTime: string; endTime: string };
/**
 * Empty texts stand for no limit; resetting puts this into the form.
 */
const always: Period = { startTime: '', endTime: '' };

/** Lets the user choose the days on which a voucher shall count; they stay as long as the screen. */
export const useModalFilterVoucher = (onApply: (period: Period) => void) => {
  const { styles } = useStyles();
  const panel = useOpening();
  const [applied, setApplied] = useState(always);
  const [today] = useState(() => new Date());
  // Reached through form.submit(). The period is remembered here as well as reported, so that the
  // panel knows next time that a filter is set.
  const form = useForm<Period>(applied, validatePeriod, (period) => {
    setApplied(period);
    onApply(period);
    panel.close();
  });
  const start = getFieldProps('startTime', form);
  const end = getFieldProps('endTime', form);
  // Looks at the applied days, not the draft: choosing a day in a fresh panel still leaves the
  // button at cancel. One day is enough to count as filtered.
  const isFiltered = !!(applied.startTime || applied.endTime);

  // Reset merely empties the draft and leaves the panel open; the filter itself stays in force
  // until the user applies the empty days. Cancel closes without calling onApply.
  const renderModalFilterVoucher = () =>
    panel.isNeeded && (
      <BottomPanel title={t('common.filter')} isVisible={panel.isVisible} onCloseModal={panel.close}>
        <View style={styles.row}>
          <KivInputDate
            {...start}
            label={{ name: `${t('common.start.day')}:` }}
            minimumDate={today}
            containerStyle={styles.half}
          />
          <KivInputDate
            {...end}
            label={{ name: `${t('common.end.day')}:` }}
            minimumDate={today}
            containerStyle={styles.half}
          />
        </View>
        <View style={[styles.row, styles.buttons]}>
          <KivButton
            type={BUTTON_TYPE.OUTLINE_SMALL}
            style={styles.half}
            onPress={() => (isFiltered ? form.setValues(always) : panel.close())}
          >
            {t(isFiltered ? 'common.reset' : 'common.cancel')}
          </KivButton>
          <KivButton type={BUTTON_TYPE.SOLID_SMALL} style={styles.half} onPress={() => void form.submit()}>
            {t('common.apply')}
          </KivButton>
        </View>
      </BottomPanel>
    );
  const openFilter = () => {
    // Has to come before the panel shows, so that days which were picked but not applied last time
    // are dropped.
    form.reset();
    panel.open();
  };
  return { renderModalFilterVoucher, openFilter };
};
