import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import {
  areEqualFormik,
  getFieldPriceProps,
  getFieldProps,
  getFieldPropsArray,
  getFieldPropsNested,
  minBy,
} from './forms';
import { setLocale } from '@/Locales';
import { updateIn } from './paths';

type Fields = Record<string, unknown>;

const useForm = (initial: Fields) => {
  const [values, setValues] = useState(initial);
  const [touched, setTouched] = useState<Fields>({});
  return {
    values,
    touched,
    errors: { 'places[0].name': 'Required', 'tags[1]': 'Too long' },
    setFieldValue: (name: string, value: unknown) => setValues((old) => ({ ...old, [name]: value })),
    setFieldTouched: (name: string) => setTouched((old) => ({ ...old, [name]: true })),
  };
};

const renderForm = <T,>(initial: Fields, bind: (form: ReturnType<typeof useForm>) => T) =>
  renderHook(() => {
    const form = useForm(initial);
    return { form, field: bind(form) };
  }).result;

test('typing keeps blanks, leaving the input trims the newest text and marks the field', () => {
  const result = renderForm({ name: 0 }, (form) => getFieldProps('name', form));
  expect(result.current.field.value).toBe('0');
  const { onChangeText } = result.current.field;

  act(() => onChangeText(' An  '));
  expect(result.current.field.value).toBe(' An  ');
  act(() => result.current.field.onBlur());
  expect(result.current.field).toMatchObject({ value: 'An', touched: true });
  expect(result.current.field.onChangeText).toBe(onChangeText);
});

test.each([
  [undefined, '0'],
  ['', ''],
])('a price is grouped while typed; cleared with %p it becomes "%s"', (emptyValue, cleared) => {
  const result = renderForm({}, (form) => getFieldPriceProps('price', form, emptyValue));
  act(() => result.current.field.onChangeText('12500'));
  expect(result.current.field.value).toBe('12,500');
  act(() => result.current.field.onChangeText(''));
  expect(result.current.form.values.price).toBe(cleared);
});

test('one text of a list changes alone', () => {
  const result = renderForm({ tags: ['a', ' b '] }, (form) => getFieldPropsArray('tags', 1, form));
  act(() => result.current.field.onBlur());
  expect(result.current.form.values).toEqual({ tags: ['a', 'b'] });
  expect(result.current.field).toMatchObject({ touched: true, message: 'Too long' });
  act(() => result.current.field.onChangeText('c'));
  expect(result.current.form.values.tags).toEqual(['a', 'c']);
});

test('a text deep in a field changes alone', () => {
  const places = [{ name: 'Huế', address: 'x' }, { name: 0 }];
  const path = ['places', 0, 'name'];
  const result = renderForm({ places }, (form) => getFieldPropsNested('places', path, form));
  act(() => result.current.field.onChangeText('Hội An'));
  act(() => result.current.field.onBlur());
  expect(result.current.form.values.places).toEqual([{ name: 'Hội An', address: 'x' }, { name: 0 }]);
  expect(result.current.field).toMatchObject({ touched: true, message: 'Required' });
  expect(places[0].name).toBe('Huế');
});

test('a change can be given its record later', () => {
  const record = { a: [{ b: 1 }, { b: 2 }] };
  const changed = { a: [{ b: 1 }, { b: 3 }] };
  expect(updateIn(['a', 1, 'b'], 3)(record)).toEqual(changed);
  expect(updateIn(['a', 1, 'b'])(3, record)).toEqual(changed);
});

test('a part of a form is drawn again only for its own fields', () => {
  const props = (values: Fields, errors: Fields) => ({ form: { values, errors, touched: {} } });
  const prevProps = props({ description: 'a', name: 'x' }, {});
  const check = (nextProps: ReturnType<typeof props>) =>
    areEqualFormik({ keysForUpdate: ['description', 'medias'], prevProps, nextProps });
  expect(check(props({ description: 'a', name: 'y' }, {}))).toBe(true);
  expect(check(props({ description: 'a', name: 'x' }, { description: 'too short' }))).toBe(false);
  expect(check(props({ description: 'a', name: 'x' }, { 'medias[1].title': 'too short' }))).toBe(false);
});

test.each([
  [10, 'Above 10'],
  ['10', 'Above 10'],
  ['', 'Above 10'],
  [11, undefined],
  ['100,000', undefined],
  [undefined, undefined],
  [null, undefined],
])('%p against a minimum of 10 gives %p', (value, message) => {
  setLocale('vi');
  expect(minBy(10, 'Above')({ value })).toBe(message);
});
