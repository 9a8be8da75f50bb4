/*
 * Draws the third step of the voucher form, the first and last day on which the voucher counts.
 * Value, message and change handling of both inputs come from the form through getFieldProps.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { InputLabel } from '@/Components/InputLabel';
import { KivInputDate } from '@/Components/KivInputDate';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldProps } from '@/Utils/forms';

import type { VoucherForm } from '../CreateVoucher.logic';
import { useStyles } from '../CreateVoucher.styles';
import { getStepLabel } from './steps';

/** From when until when the voucher counts. */
export const VoucherTime = withMemo(({ form }: { form: VoucherForm }) => {
  const { styles } = useStyles();
  // Kept from the first render, so the picker gets the same Date object each time. It limits the
  // end alone: a start in the past is allowed.
  const [today] = useState(() => new Date());
  const start = getFieldProps('startTime', form);
  const end = getFieldProps('endTime', form);
  return (
    <View style={styles.step}>
      <InputLabel label={getStepLabel(3, 'voucher.effective.date')} />
      <View style={styles.days}>
        <KivInputDate {...start} label={{ name: `${t('common.start.day')}:` }} containerStyle={styles.day} />
        <KivInputDate
          {...end}
          label={{ name: `${t('common.end.day')}:` }}
          minimumDate={today}
          containerStyle={styles.day}
        />
      </View>
    </View>
  );
});
