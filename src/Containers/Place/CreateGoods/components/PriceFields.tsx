import { View } from 'react-native';

import { CurrencyField } from '@/Components/CurrencyField';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { MessageValidate } from '@/Components/MessageValidate';
import { Label } from '@/Components/PlaceForm';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getLocale, t } from '@/Locales';
import { Size } from '@/Themes';
import { getFieldPriceProps, getFieldState } from '@/Utils/forms';
import { keepPriceIn } from '@/Utils/prices';

import type { Props as ScreenProps } from '..';
import { useStyles } from '../CreateGoods.styles';
import type { GoodsForm } from '../form';

type Props = Pick<ScreenProps, 'measurementData'> & { form: GoodsForm };

/** The price, its currency and the unit that it is for. */
export const PriceFields = withMemo(({ form, measurementData }: Props) => {
  const { styles } = useStyles();
  const { values, setValues } = form;
  const { message: _message, ...price } = getFieldPriceProps('price', form, '', values.currencyId);
  const units = measurementData.map((unit) => ({ value: String(unit.id), label: unit[getLocale()] ?? '' }));
  // The three stand in one row, too narrow for a message each.
  const missing = (['price', 'currencyId', 'measurementId'] as const)
    .map((name) => getFieldState(name, form))
    .find(({ touched, message }) => touched && message);
  return (
    <View style={styles.field}>
      <Label text={t('common.price')} require />
      <View>
        <View style={styles.row}>
          <KivInput
            {...price}
            accessibilityLabel={t('common.price')}
            placeholder={t('common.price')}
            keyboardType="decimal-pad"
            containerStyle={styles.price}
          />
          <CurrencyField
            value={values.currencyId}
            onChange={(currencyId) =>
              setValues((former) => ({ currencyId, price: keepPriceIn(currencyId, former.price) }))
            }
            containerStyle={styles.choice}
          />
          <KivText>/</KivText>
          <KivInput
            value={values.measurementId}
            suggestions={units}
            useI18nKey={false}
            rightIconProps={{ name: 'down', size: Size.width15 }}
            containerStyle={styles.choice}
            accessibilityLabel={t('common.unit')}
            placeholder={t('common.unit')}
            onChangeText={(measurementId) => setValues({ measurementId })}
          />
        </View>
        <MessageValidate {...missing} />
      </View>
    </View>
  );
});
