import { isNil, isNilOrEmpty } from '../isNilOrEmpty';
import { getIn } from '../paths';
import { formatLiteral } from '../textFolding';
import { validURL } from '../textPatterns';
import { isAddress, toText, validateEmail, validName } from './formats';
import { makeRule, unlessEmpty, type MessageKey, type Rule } from './rule';

const lengthOf = (value: unknown) => (value as { length?: number } | null | undefined)?.length;

const breaks = (pattern: RegExp) => unlessEmpty((value) => !pattern.test(toText(value)));
const breaksFolded = (pattern: RegExp) => unlessEmpty((value) => !pattern.test(formatLiteral(toText(value))));

export const required = (key?: MessageKey) =>
  makeRule(
    (value) => isNilOrEmpty(value) || (typeof value === 'string' && !value.trim()),
    key || 'common.required',
  );

export const mustTrue = (key?: MessageKey) => makeRule((value) => !value, key || 'errors.login.require');

// The next three report nothing without a key.
export const maxLength = (length: number, key?: MessageKey) =>
  makeRule((value) => (lengthOf(value) ?? length) > length, key, { length });

export const minLength = (length: number, key?: MessageKey) =>
  makeRule((value) => (lengthOf(value) ?? length) < length, key, { length });

/** Compares with a value known when the rule is made: make the rules anew at each validation. */
export const hasMatch = (other: unknown, key?: MessageKey) =>
  makeRule(
    unlessEmpty((value) => value !== other),
    key,
  );

export const isEmail = (key?: MessageKey) =>
  makeRule((value) => !validateEmail(value), key || 'errors.login.email.invalid');

/** At least six characters, among them a letter and a digit. */
export const isPassword = (key?: MessageKey) =>
  makeRule(
    (value) => !/^(?=.*[a-z])(?=.*\d).{6}/is.test(toText(value)),
    key || 'auth.forgot.password.hint.password',
  );

export const isName = (key?: MessageKey) =>
  makeRule(
    unlessEmpty((value) => !isNil(value) && !validName(value)),
    key || 'errors.login.name.invalid',
  );

/** Looks at the first four digits, however they are grouped: what follows may be an extension or a note. */
export const isPhoneNumber = (key?: MessageKey) =>
  makeRule(breaks(/^\(?\+?(?:[ .()-]*\d){4}/), key || 'errors.profile.phone.invalid');

export const validAddress = (key?: MessageKey) =>
  makeRule(
    unlessEmpty((value) => !isAddress(value)),
    key || 'errors.address',
  );

/** For an address that was found on a map, which the field `found` tells: its signs may stay, such as brackets. */
export const validCorrectedAddress =
  (found: string): Rule =>
  (input) => {
    const signs = toText(getIn(input.values, found));
    const value = toText(input.value).replace(/[^\p{L}\p{M}\d]/gu, (sign) =>
      signs.includes(sign) ? ' ' : sign,
    );
    return validAddress()({ ...input, value });
  };

export const isLink = (key?: MessageKey) =>
  makeRule(
    unlessEmpty((value) => !validURL(toText(value))),
    key || 'errors.invalid.link',
  );

export const onlyAlphabeticCharactersSpacesAndDash = (key?: MessageKey) =>
  makeRule(breaksFolded(/^[a-z\s-]+$/), key || 'errors.only.alphabetic.characters.spaces.and.dash');

export const validateNumericAndCharacter = (key?: MessageKey) =>
  makeRule(breaksFolded(/^[a-z\d\s]+$/), key || 'errors.text.only.character.and.number.invalid');
