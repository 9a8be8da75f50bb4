import { View } from 'react-native';

import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { MessageValidate } from '@/Components/MessageValidate';
import { Label } from '@/Components/PlaceForm';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getLocale, t } from '@/Locales';
import { Size } from '@/Themes';
import { getFieldPriceProps, getFieldState } from '@/Utils/forms';

import type { Props as ScreenProps } from '..';
import { useStyles } from '../CreateGoods.styles';
import type { GoodsForm } from '../form';

type Props = Pick<ScreenProps, 'currencyList' | 'measurementData'> & { form: GoodsForm };

/** The price, its currency and the unit that it is for. */
export const PriceFields = withMemo(({ form, currencyList, measurementData }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { values, setValues } = form;
  const { message: _message, ...price } = getFieldPriceProps('price', form, '0', values.currencyId);
  const units = measurementData.map((unit) => ({ value: String(unit.id), label: unit[getLocale()] ?? '' }));
  const choice = {
    useI18nKey: false,
    rightIconProps: { name: 'down', size: Size.width15, color: dynamicColors.gray },
    containerStyle: styles.choice,
  };
  // The three stand in one row, too narrow for a message each.
  const missing = (['price', 'currencyId', 'measurementId'] as const)
    .map((name) => getFieldState(name, form))
    .find(({ touched, message }) => touched && message);
  return (
    <View style={styles.field}>
      <Label text={t('common.price')} require />
      <View style={styles.row}>
        <KivInput
          {...price}
          accessibilityLabel={t('common.price')}
          placeholder={t('common.price')}
          keyboardType="decimal-pad"
          containerStyle={styles.price}
        />
        <KivInput
          {...choice}
          value={values.currencyId}
          suggestions={currencyList}
          accessibilityLabel={t('common.currency')}
          placeholder={t('common.currency')}
          onChangeText={(currencyId) => setValues({ currencyId })}
        />
        <KivText>/</KivText>
        <KivInput
          {...choice}
          value={values.measurementId}
          suggestions={units}
          accessibilityLabel={t('common.unit')}
          placeholder={t('common.unit')}
          onChangeText={(measurementId) => setValues({ measurementId })}
        />
      </View>
      <MessageValidate {...missing} />
    </View>
  );
});
