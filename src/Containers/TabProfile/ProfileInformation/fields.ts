import { GENDER_JSON, GENDER_TYPE } from '@/Config/account';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { t, type TextKey } from '@/Locales';
import type { PublicField, UserRecord } from '@/State/Profile';
import { formatSentDay } from '@/Utils/dates';
import {
  isEmail,
  isName,
  isPhoneNumber,
  maxLength,
  minLength,
  required,
  validAddress,
  validator,
  validDateOfBirth,
} from '@/Utils/validation';

export const FORMAT_BIRTHDAY = 'DD/MM/YYYY';

type FieldName =
  | 'name'
  | 'email'
  | 'address'
  | 'gender'
  | 'birthday'
  | 'profession'
  | 'phone'
  | 'introduction';
export type Field = { key: FieldName; label: TextKey; maxLength?: number; isRequire?: boolean };

export const USER_FIELD_LIST: Field[] = [
  { key: 'name', label: 'common.display.name', maxLength: TEXT_LENGTH.MAX_FULL_NAME, isRequire: true },
  { key: 'email', label: 'auth.email' },
  { key: 'address', label: 'common.accommodation', maxLength: TEXT_LENGTH.MAX_ADDRESS },
  { key: 'gender', label: 'common.gender' },
  { key: 'birthday', label: 'common.year.of.birth', isRequire: true },
  { key: 'profession', label: 'common.job', maxLength: TEXT_LENGTH.MAX_WORK },
  { key: 'phone', label: 'common.phone.number', maxLength: TEXT_LENGTH.MAX_PHONE_NUMBER },
  { key: 'introduction', label: 'common.description', maxLength: TEXT_LENGTH.MAX_DESCRIPTION },
];

const { MIN_FULL_NAME, MAX_FULL_NAME } = TEXT_LENGTH;
const rules = {
  name: [
    required(),
    isName(),
    minLength(MIN_FULL_NAME, 'errors.login.min.length'),
    maxLength(MAX_FULL_NAME, 'errors.login.max.length'),
  ],
  birthday: [required(), validDateOfBirth(FORMAT_BIRTHDAY, 'common.invalid.age')],
  gender: [required()],
  phone: [isPhoneNumber()],
  address: [validAddress()],
};
const validateOwn = validator(rules);
const validateEmail = validator({ email: [isEmail()] });

export type ProfileValues = Record<FieldName, string> & { publicField: PublicField };

/** Users who signed in with a hidden address have none, and cannot enter one here. */
export const validate = (values: ProfileValues) => ({
  ...validateOwn(values),
  ...(values.email ? validateEmail(values) : undefined),
});

/** What the form begins with. */
export const getValues = (profile?: UserRecord | null): ProfileValues => {
  const { name, email, address, profession, phone, introduction, gender, birthday } = profile ?? {};
  return {
    name: name ?? '',
    email: email ?? '',
    address: address ?? '',
    profession: profession ?? '',
    phone: phone ?? '',
    introduction: introduction ?? '',
    gender: gender || GENDER_TYPE.OTHER,
    // A service that keeps it as a moment means its day, which the next saving sends back.
    birthday: formatSentDay(birthday, FORMAT_BIRTHDAY),
    publicField: profile?.publicField ?? {},
  };
};

export const getGenderText = (gender: string) =>
  t((GENDER_JSON[gender as GENDER_TYPE] ?? GENDER_JSON.OTHER).label);

export const isPublic = (key: FieldName, publicField: PublicField) =>
  key === 'name' || publicField[key] === true;
