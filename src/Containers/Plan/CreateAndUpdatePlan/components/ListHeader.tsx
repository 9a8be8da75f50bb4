/*
 * Draws the form above the rows of the plan: name, number of days, dates, price and currency, then
 * the button that leads to the places and a small map of them. Values and errors come from the
 * form that is passed in, and nothing is kept here. Plain edits go straight into the form through
 * setValues, while changes of dates, leaving the number of days and opening other screens go to
 * the handlers.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CurrencyField } from '@/Components/CurrencyField';
import { InputLabel } from '@/Components/InputLabel';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivInput } from '@/Components/KivInput';
import { KivInputDate } from '@/Components/KivInputDate';
import { KivText } from '@/Components/KivText';
import { Map } from '@/Components/lazyOnes';
import { MessageValidate } from '@/Components/MessageValidate';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { readTotalDay, type LocationAddedList } from '@/State/CreatePlan';
import { Images } from '@/Themes';
import { getFieldPriceProps, getFieldProps, getFieldState } from '@/Utils/forms';
import { keepPriceIn } from '@/Utils/prices';

import type { PlanHandlers } from '../CreateAndUpdatePlan.logic';
import { useStyles } from '../CreateAndUpdatePlan.styles';
import type { PlanForm } from '../values';

/**
 * The list in locationAddedList is the one that Head takes from this same form, so it agrees with
 * values.locationAddedList.
 */
type Props = { form: PlanForm; handlers: PlanHandlers; locationAddedList: LocationAddedList };

/** What the plan is about, the way to its places, and where they are. */
export const ListHeader = withMemo(({ form, handlers, locationAddedList }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { values, setValues, setFieldTouched } = form;
  // Rows that open a day have no place on the map, so they are left out. The memo keeps the same
  // array while the list is the same, so a key pressed in the name field doesn't hand the map new
  // data.
  const places = useMemo(() => locationAddedList.filter((row) => !row.isMilestone), [locationAddedList]);
  const planName = getFieldProps('planName', form);
  // The price depends on the chosen currency, so the field is given the currency of the form as
  // well.
  const price = getFieldPriceProps('price', form, '', values.currencyId);

  // Both dates are drawn alike, but each brings its own onChangeText, because a change of one can
  // move the other. The value is the text of the form, which may be half typed. Leaving the field
  // marks it as touched.
  const drawDate = (name: 'startDate' | 'endDate', label: string, onChangeText: (text: string) => void) => (
    <KivInputDate
      {...getFieldState(name, form)}
      label={{ name: `${label}:` }}
      value={values[name]}
      minimumDate={new Date()}
      onChangeText={onChangeText}
      onBlur={() => setFieldTouched(name)}
    />
  );
  // The number of days keeps digits alone, so "1a" becomes "1", and at most two of them. What else
  // depends on it waits for the blur. A new currency sets the price in the same step, from the
  // former values, so the two can't get out of step. No place can be added while the days read as
  // 0. The error about places needs a wholly empty list, the map at least one place: with nothing
  // but days in the list, neither is shown. The map takes no touches; the button on it opens the
  // large one.
  return (
    <View style={styles.head}>
      <KivInput
        {...planName}
        label={{ name: t('plan.name'), isRequire: true }}
        placeholder={t('plan.enter.plan.name')}
        maxLength={TEXT_LENGTH.MAX_PLAN_NAME}
      />
      <KivInput
        {...getFieldState('totalDay', form)}
        label={{ name: t('plan.total.day'), isRequire: true }}
        placeholder={t('plan.total.day')}
        value={values.totalDay}
        keyboardType="number-pad"
        maxLength={2}
        selectTextOnFocus
        onChangeText={(text) => setValues({ totalDay: text.replace(/\D/g, '') })}
        onBlur={handlers.ON_BLUR_TOTAL_DAY}
        containerInputStyle={styles.days}
        style={styles.daysText}
      />
      <View style={styles.group}>
        <View style={styles.dates}>
          {drawDate('startDate', t('common.start.day'), handlers.ON_CHANGE_START_DATE)}
          {drawDate('endDate', t('common.end.day'), handlers.ON_CHANGE_END_DATE)}
        </View>
        <KivText color={dynamicColors.gray}>{t('create.plan.description.date')}</KivText>
      </View>
      <View style={styles.price}>
        <KivInput
          {...price}
          label={{ name: t('common.estimated.costs') }}
          accessibilityLabel={t('common.estimated.costs')}
          placeholder={t('common.price')}
          keyboardType="numeric"
          containerStyle={styles.amount}
        />
        <CurrencyField
          value={values.currencyId}
          onChange={(currencyId) =>
            setValues((former) => ({ currencyId, price: keepPriceIn(currencyId, former.price) }))
          }
          containerStyle={styles.currency}
        />
      </View>
      <View style={styles.group}>
        <InputLabel label={{ name: t('plan.create.schedule'), isRequire: true }} />
        <KivButton
          type={BUTTON_TYPE.OUTLINE}
          icon="plus"
          disabled={readTotalDay(values.totalDay) === 0}
          onPress={handlers.ON_CHOOSE_LOCATION}
        >
          {t('plan.location.to.go')}
        </KivButton>
        {values.locationAddedList.length === 0 && (
          <MessageValidate {...getFieldState('locationAddedList', form)} />
        )}
      </View>
      {places.length > 0 && (
        <View style={styles.preview}>
          <Map data={places} liteMode pointerEvents="none" showBtnMyLocation={false} />
          <ButtonPreventDoubleClick
            ignoreHitSlop
            style={styles.seeMap}
            accessibilityLabel={t('common.see.map')}
            onPress={handlers.ON_VIEW_MAP}
          >
            <KivImage source={Images.map} style={styles.mapPicture} />
          </ButtonPreventDoubleClick>
        </View>
      )}
      <KivText color={dynamicColors.gray}>{t('create.plan.drag.drop.description')}</KivText>
    </View>
  );
});
