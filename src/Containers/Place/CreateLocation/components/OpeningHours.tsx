import { useState } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivDateTimePickerModal } from '@/Components/KivDateTimePickerModal';
import { KivText } from '@/Components/KivText';
import { useOpening } from '@/Components/modalKit/useOpening';
import { FORMAT_TIME } from '@/Config/dates';
import { keyboard } from '@/Device/keyboard';
import { t } from '@/Locales';
import { formatDate } from '@/Utils/dates';

import { useStyles } from '../CreateLocation.styles';
import type { LocationForm } from '../form';
import { Choice } from './Choice';

type TimeField = 'openTime' | 'closeTime';

/** From when to when the place is open. */
export function OpeningHours({ form: { values, setValues } }: { form: LocationForm }) {
  const { styles, dynamicColors } = useStyles();
  const picker = useOpening();
  const [field, setField] = useState<TimeField>('openTime');

  const renderTime = (name: TimeField) => (
    <ButtonPreventDoubleClick
      style={styles.time}
      accessibilityLabel={`${t(name === 'openTime' ? 'common.hours.active' : 'common.to')} ${values[name]}`}
      onPress={() => {
        keyboard.dismiss();
        setField(name);
        picker.open();
      }}
    >
      <KivText color={values[name] ? dynamicColors.black : dynamicColors.gray}>
        {values[name] || 'hh:mm'}
      </KivText>
    </ButtonPreventDoubleClick>
  );
  return (
    <>
      <KivText color={dynamicColors.gray}>{`${t('common.hours.active')}:`}</KivText>
      <View style={styles.row}>
        {renderTime('openTime')}
        <KivText>{t('common.to')}</KivText>
        {renderTime('closeTime')}
      </View>
      <Choice
        text={t('common.open.247')}
        isSelected={values.open247}
        onPress={() => {
          keyboard.dismiss();
          setValues((former) => ({ open247: !former.open247, openTime: '', closeTime: '' }));
        }}
      />
      {picker.isNeeded && (
        <KivDateTimePickerModal
          isVisible={picker.isVisible}
          mode="time"
          locale="en_GB"
          onCancel={picker.close}
          onConfirm={(time) => {
            setValues({ open247: false, [field]: formatDate(time, FORMAT_TIME) });
            picker.close();
          }}
        />
      )}
    </>
  );
}
