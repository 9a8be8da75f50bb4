import { t, type TextKey, type TextValues } from '@/Locales';
import { getIn } from '../paths';

type Props = Record<string, unknown>;
export type RuleInput = { values: object; props: Props; value: unknown };
/** The message in the current language when the value breaks the rule. */
export type Rule = (input: RuleInput) => string | undefined;

/** Key of a rule's message. */
export type MessageKey = TextKey;

export const makeRule =
  (isBroken: (value: unknown) => boolean, key?: MessageKey, texts?: TextValues): Rule =>
  ({ value }) =>
    isBroken(value) ? t(key, texts) : undefined;

/** For rules that leave an empty field to `required`. */
export const unlessEmpty = (isBroken: (value: unknown) => boolean) => (value: unknown) =>
  value !== '' && isBroken(value);

/**
 * The validation of a form: the first message of each field that breaks one of its rules, by field. A field may
 * lie deeper in the values ("places[0].name").
 */
export const validator =
  (rules: Record<string, readonly Rule[]>) =>
  (values: object, props: Props = {}): Record<string, string> => {
    const errors: Record<string, string> = {};
    for (const [field, fieldRules] of Object.entries(rules)) {
      const value = getIn(values, field);
      const message = fieldRules.map((rule) => rule({ values, props, value })).find(Boolean);
      if (message) errors[field] = message;
    }
    return errors;
  };
