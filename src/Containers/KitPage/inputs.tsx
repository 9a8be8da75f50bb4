/*
 * A sample form ties each kind of input to one `useForm` state, and the inputs' separate states
 * follow below it. `EMPTY` gives the starting values, `validate` the rules, and the button calls
 * `form.submit`. Text-like fields are wired by spreading `getFieldProps`, while the dropdowns and
 * the country chooser read `values` and write through `setFieldValue`. The list of countries is
 * requested from the store when the page mounts.
 */
import { useEffect } from 'react';

import { KivButton } from '@/Components/KivButton';
import { KivChooseCountry } from '@/Components/KivChooseCountry';
import { KivDropdown } from '@/Components/KivDropdown';
import { KivInput } from '@/Components/KivInput';
import { KivInputDate } from '@/Components/KivInputDate';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { FOOD_TYPE_DROPDOWN, STAY_TYPE_DROPDOWN } from '@/Config/placeTypeChoices';
import { FORMAT_DATE_IN_CREATE_PLAN } from '@/Config/plans';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useForm } from '@/HOOK/useForm';
import { t } from '@/Locales';
import { HomeSearchActions, type CountryRecord } from '@/State/HomeSearch';
import { dayjs } from '@/Utils/dayjs';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { getFieldProps, getFieldState } from '@/Utils/forms';
import { formatDateValidate, isEmail, isPassword, required, validator } from '@/Utils/validation';

import { InputStates } from './InputStates';
import { Section } from './Section';

const stretched = { alignItems: 'stretch', gap: 20 } as const;
/**
 * The value is the position written as a string: VND is '0' and JPY is '3'. Putting a currency in
 * the middle shifts the values after it.
 */
const CURRENCIES = ['VND', 'USD', 'EUR', 'JPY', 'THB', 'KRW'].map((label, id) => ({
  value: String(id),
  label,
}));

/**
 * The keys must match those of `Values`. `offers` and `country` have no rule, so they never hold
 * up the form; `start` is checked for its format, without `required()`.
 */
const validate = validator({
  name: [required()],
  email: [required(), isEmail()],
  password: [required(), isPassword()],
  kind: [required()],
  start: [formatDateValidate(FORMAT_DATE_IN_CREATE_PLAN)],
  currency: [required()],
});

/**
 * `kind` is an array although its dropdown is not `multiple`, because `KivDropdown` takes and
 * reports a list of ids in both cases.
 */
type Values = {
  name: string;
  email: string;
  password: string;
  kind: string[];
  offers: string[];
  country?: CountryRecord;
  start: string;
  currency: string;
};

/**
 * Kept outside the component, so `useForm` gets the same object on each render.
 */
const EMPTY: Values = {
  name: '',
  email: '',
  password: '',
  kind: [],
  offers: [],
  country: undefined,
  start: '',
  currency: '',
};

function Form() {
  // The third argument only shows a message; the values are neither sent nor stored from here.
  const form = useForm(EMPTY, validate, () => showSuccessMessage({ message: t('common.save') }));
  const { values, setFieldValue } = form;
  // `kind` is wired by hand and takes just its state from `getFieldState`, spread last so that it
  // wins over props set before it; `offers` has no rule and goes without. The earliest date is the
  // start of today, not the present moment: at 15:30 the limit is still 00:00, so today can be
  // chosen.
  return (
    <Section title="Form" style={stretched}>
      <KivInput
        {...getFieldProps('name', form)}
        label={{ name: t('common.display.name'), isRequire: true }}
      />
      <KivInput
        {...getFieldProps('email', form)}
        label={{ name: t('auth.email'), isRequire: true }}
        placeholder="ten@example.com"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <KivInputPassword
        {...getFieldProps('password', form)}
        label={{ name: t('auth.password'), isRequire: true }}
        autoComplete="new-password"
      />
      <KivDropdown
        data={STAY_TYPE_DROPDOWN}
        values={values.kind}
        onChangeValue={(ids) => setFieldValue('kind', ids)}
        label={{ name: t('create.location.location.type'), isRequire: true }}
        placeholder={t('create.location.choose.location.type')}
        title={t('create.location.choose.location.type')}
        {...getFieldState('kind', form)}
      />
      <KivDropdown
        multiple
        data={FOOD_TYPE_DROPDOWN}
        values={values.offers}
        onChangeValue={(ids) => setFieldValue('offers', ids)}
        placeholder={t('create.location.location.type.detail')}
        title={t('create.location.location.type.detail')}
      />
      <KivChooseCountry
        value={values.country}
        onChangeValue={(country) => setFieldValue('country', country)}
        label={{ name: t('common.country') }}
        placeholder={t('common.choose.country')}
      />
      <KivInputDate
        {...getFieldProps('start', form)}
        label={{ name: t('common.start.day') }}
        minimumDate={dayjs().startOf('day').toDate()}
      />
      <KivInput
        {...getFieldProps('currency', form)}
        suggestions={CURRENCIES}
        useI18nKey={false}
        label={{ name: t('common.currency') }}
        rightIconProps={{ name: 'down' }}
      />
      <KivButton type={BUTTON_TYPE.SOLID} onPress={form.submit}>
        {t('common.save')}
      </KivButton>
    </Section>
  );
}

/** A form with every kind of field, and the fields in their states. */
export function Inputs() {
  const dispatch = useAppDispatch();
  // Runs on mount, since `dispatch` keeps its identity between renders. It sits here and not in
  // `Form`, so drawing or editing the form does not ask again.
  useEffect(() => {
    dispatch(HomeSearchActions.getCountriesRequest());
  }, [dispatch]);
  return (
    <>
      <Form />
      <InputStates />
    </>
  );
}
