import { useEffect } from 'react';
import { View } from 'react-native';

import { CurrencyField } from '@/Components/CurrencyField';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { getStepText, Label } from '@/Components/PlaceForm';
import { DOMAIN_WEB } from '@/Config/endpoints';
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { keyboard } from '@/Device/keyboard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { areEqualFormik, getFieldPriceProps, getFieldProps } from '@/Utils/forms';
import { keepPriceIn } from '@/Utils/prices';

import { useStyles } from '../CreateLocation.styles';
import type { LocationForm } from '../form';
import { Choice } from './Choice';
import { OpeningHours } from './OpeningHours';

type Props = { form: LocationForm; step: number };

const FIELDS = [
  ...['minPrice', 'maxPrice', 'currency', 'priceFree', 'openTime', 'closeTime', 'open247'],
  ...['phone', 'website', 'menuURL', 'priceListURL', 'locationType'],
];
const getExample = (path = '') => t('common.example', { example: `${DOMAIN_WEB}${path}` });

/** What a visitor wants to know beforehand; the user may leave all of it out. */
export const DetailInformation = withMemo(
  ({ form, step }: Props) => {
    const { styles, dynamicColors } = useStyles();
    const { setValues } = form;
    const { minPrice, maxPrice, currency, priceFree, locationType } = form.values;
    const lowest = getFieldPriceProps('minPrice', form, '', currency);
    const highest = getFieldPriceProps('maxPrice', form, '', currency);
    const phone = getFieldProps('phone', form);
    const website = getFieldProps('website', form);
    const menu = getFieldProps('menuURL', form);
    const priceList = getFieldProps('priceListURL', form);
    const link = { keyboardType: 'url', autoCapitalize: 'none', autoCorrect: false } as const;

    const hasPrice = !!minPrice && !maxPrice;
    useEffect(() => {
      if (hasPrice && priceFree) setValues({ priceFree: false });
      // oxlint-disable-next-line react/exhaustive-deps -- a press on "Free" empties the prices itself
    }, [minPrice, maxPrice]);

    return (
      <View style={styles.details}>
        <Label text={getStepText(step, t('common.information.detail'))} />
        <KivText color={dynamicColors.gray}>{`${t('common.price')}:`}</KivText>
        <View style={styles.row}>
          <KivInput
            {...lowest}
            accessibilityLabel={`${t('common.price')}, ${t('common.min')}`}
            placeholder={t('common.min')}
            keyboardType="decimal-pad"
            containerStyle={styles.third}
          />
          <KivText>-</KivText>
          <KivInput
            {...highest}
            accessibilityLabel={`${t('common.price')}, ${t('common.max')}`}
            placeholder={t('common.max')}
            keyboardType="decimal-pad"
            containerStyle={styles.third}
          />
          <CurrencyField
            value={currency}
            onChange={(chosen) =>
              setValues((former) => ({
                currency: chosen,
                minPrice: keepPriceIn(chosen, former.minPrice),
                maxPrice: keepPriceIn(chosen, former.maxPrice),
              }))
            }
            containerStyle={styles.third}
          />
        </View>
        <Choice
          text={t('common.free')}
          isSelected={priceFree}
          onPress={() => {
            keyboard.dismiss();
            setValues((former) => ({ priceFree: !former.priceFree, minPrice: '', maxPrice: '' }));
          }}
        />
        <View style={styles.line} />
        <OpeningHours form={form} />
        <View style={styles.line} />
        <KivInput
          {...phone}
          label={{ name: t('common.phone.number') }}
          placeholder={t('common.enter.phone.number')}
          keyboardType="phone-pad"
          maxLength={TEXT_LENGTH.MAX_PHONE_NUMBER}
        />
        <KivInput {...website} {...link} label={{ name: t('common.website') }} placeholder={getExample()} />
        {(locationType === MAIN_LOCATION_TYPE.FOOD || locationType === MAIN_LOCATION_TYPE.DRINK) && (
          <KivInput
            {...menu}
            {...link}
            label={{ name: t('common.menu') }}
            placeholder={getExample('/menu')}
          />
        )}
        {(locationType === MAIN_LOCATION_TYPE.STAY || locationType === MAIN_LOCATION_TYPE.SPA) && (
          <KivInput
            {...priceList}
            {...link}
            label={{ name: t('common.service.price') }}
            placeholder={getExample('/prices')}
          />
        )}
      </View>
    );
  },
  (prevProps, nextProps) => areEqualFormik({ keysForUpdate: FIELDS, prevProps, nextProps }),
);
