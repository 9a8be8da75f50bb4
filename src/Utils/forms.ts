import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { getNumberOnly } from './numbers';
import { isEqual } from './isEqual';
import { isNil } from './isNilOrEmpty';
import { getIn, toName, updateIn, type Path } from './paths';
import { formatCurrencyInput } from './prices';

/**
 * What the binders use of a form: any holder of a form's state has it. `touched` and `errors` are flat, also for
 * fields deep in the values ("places[0].name").
 */
export type FormHolder = {
  values: object;
  touched: object;
  errors: object;
  setFieldValue: (name: string, value: unknown) => unknown;
  setFieldTouched: (name: string) => unknown;
};

const readMark = (marks: object, path: Path): unknown =>
  Object.entries(marks).find(([name]) => toName(name) === toName(path))?.[1];

/** What controls that are no text inputs show of a field beside its value. */
export const getFieldState = (path: Path, { touched, errors }: Pick<FormHolder, 'touched' | 'errors'>) => ({
  touched: readMark(touched, path) as boolean | undefined,
  message: readMark(errors, path) as string | undefined,
});

/** What an input shows of a value. */
export const toText = (value: unknown) => (isNil(value) ? '' : String(value));

/* oxlint-disable react/rules-of-hooks -- the two binders below are hooks whose names forms know them by */

const useFieldProps = (name: string, form: FormHolder, toValue: (text: string) => unknown) => {
  const value = (form.values as Record<string, unknown>)[name];
  const latestToValue = useRef(toValue);
  useLayoutEffect(() => {
    latestToValue.current = toValue;
  });
  // The handlers stay the same over renderings, so that inputs are not drawn again for new ones.
  const [onChangeText] = useState(
    () => (text: string) => void form.setFieldValue(name, latestToValue.current(text)),
  );
  const onBlur = useCallback(() => {
    form.setFieldTouched(name);
    if (typeof value === 'string') form.setFieldValue(name, value.trim());
    // oxlint-disable-next-line react/exhaustive-deps -- the holder is a new record at each rendering
  }, [value]);
  return { value: toText(getIn(form.values, name)), ...getFieldState(name, form), onChangeText, onBlur };
};

/** Binds a text input to a field. Call it while rendering, in the same order each time, like any hook. */
export const getFieldProps = (name: string | number, form: FormHolder) =>
  useFieldProps(String(name), form, (text) => text);

/** The same for a price, whose digits are grouped while the user types. */
export const getFieldPriceProps = (
  name: string | number,
  form: FormHolder,
  emptyValue = '0',
  currencyId: string | number = '1',
) =>
  useFieldProps(String(name), form, (text) =>
    text ? formatCurrencyInput({ value: text, currencyId }) : emptyValue,
  );

/* oxlint-enable react/rules-of-hooks */

/** Binds an input to one text of a list. May be called anywhere. */
export const getFieldPropsArray = (name: string | number, index: number, form: FormHolder) => {
  const path = [String(name), String(index)];
  const list = (getIn(form.values, [name]) ?? []) as unknown[];
  const replace = (change: (old: unknown) => unknown) =>
    list.map((item, place) => (place === index ? change(item) : item));
  return {
    value: (getIn(form.values, path) || '') as string,
    ...getFieldState(path, form),
    onChangeText: (text: string) =>
      void form.setFieldValue(
        String(name),
        replace(() => text),
      ),
    onBlur: () => {
      const trimmed = replace((item) => (typeof item === 'string' ? item.trim() : item));
      form.setFieldTouched(`${name}[${index}]`);
      form.setFieldValue(String(name), trimmed);
    },
  };
};

/** Binds an input to a text deep in a field; `path` begins with the field's name. May be called anywhere. */
export const getFieldPropsNested = (
  name: string | number,
  path: readonly (string | number)[],
  form: FormHolder,
) => ({
  value: (getIn(form.values, path) || '') as string,
  ...getFieldState(path, form),
  onChangeText: (text: string) =>
    void form.setFieldValue(String(name), getIn(updateIn(path, text, form.values), [name])),
  onBlur: () => void form.setFieldTouched(path.join('.')),
});

type FormProps = { form: Pick<FormHolder, 'values' | 'errors' | 'touched'> };

const readMarks = (marks: object, field: string) =>
  Object.entries(marks).filter(([name]) => toName(name).split('.')[0] === field);

/** For a memoised part of a form: it is drawn again only when one of its own fields changes. */
export const areEqualFormik = ({
  keysForUpdate = [],
  prevProps: { form: former },
  nextProps: { form },
}: {
  keysForUpdate?: readonly string[];
  prevProps: FormProps;
  nextProps: FormProps;
}) =>
  keysForUpdate.every(
    (key) =>
      Object.is(getIn(former.values, [key]), getIn(form.values, [key])) &&
      isEqual(readMarks(former.errors, key), readMarks(form.errors, key)) &&
      isEqual(readMarks(former.touched, key), readMarks(form.touched, key)),
  );

/** Price inputs have "," for groups and "." for cents in both languages; Vietnamese would read them otherwise. */
const readTypedNumber = (text: string) =>
  /^\d{1,3}(,\d{3})*(\.\d{0,2})?$/.test(text) ? Number(text.replaceAll(',', '')) : getNumberOnly(text);

/** A rule for fields whose number must be above `min`. */
export const minBy =
  (min: number, message: string) =>
  ({ value }: { value?: unknown }): string | undefined => {
    const amount = typeof value === 'string' && value ? readTypedNumber(value) : (value ?? undefined);
    return (amount as number) <= min ? `${message} ${min}` : undefined;
  };
