import { act, renderHook } from '@testing-library/react-native';

import { listBanners, raiseBanner } from '@/Utils/banners';
import { setAppFlashHost, showErrorMessage, showInfoMessage } from '@/Utils/flashMessage';
import { getFieldProps } from '@/Utils/forms';

import { useForm, type SetFieldError } from './useForm';

type Values = { email: string; tags?: string[] };

const validate = ({ email }: Values): Record<string, string> => (email ? {} : { email: 'Required' });

const renderForm = (initial: Values, send?: (values: Values, setFieldError: SetFieldError) => unknown) => {
  const hook = renderHook(
    ({ start }: { start: Values }) => {
      const form = useForm(start, validate, send);
      return { ...form, field: getFieldProps('email', form) };
    },
    { initialProps: { start: initial } },
  );
  return { form: () => hook.result.current, arrive: (start: Values) => hook.rerender({ start }) };
};

test('good values are sent once at a time; the answer shows until the next change, not the next blur', async () => {
  let answer = () => {};
  const send = jest.fn(
    (_values: Values, setFieldError: SetFieldError) =>
      new Promise<void>((resolve) => {
        answer = () => {
          setFieldError('email', 'Taken');
          resolve();
        };
      }),
  );
  const { form } = renderForm({ email: ' ' }, send);

  await act(() => form().submit());
  expect(send).not.toHaveBeenCalled();
  expect(form().field).toMatchObject({ touched: true, message: 'Required' });

  act(() => {
    form().setFieldValue('email', 'an@tavuro.test ');
    void form().submit();
    void form().submit();
  });
  expect(send.mock.calls.map(([values]) => values)).toEqual([{ email: 'an@tavuro.test' }]);
  expect(form().isSubmitting).toBe(true);

  await act(async () => answer());
  act(() => form().field.onBlur());
  expect(form()).toMatchObject({ isSubmitting: false, values: { email: 'an@tavuro.test' } });
  expect(form().field.message).toBe('Taken');
  act(() => form().setFieldValue('email', 'binh@tavuro.test'));
  expect(form().field.message).toBeUndefined();
});

test('a record that arrives late fills what the user has not changed, and is no change itself', () => {
  const { form, arrive } = renderForm({ email: '', tags: [] });
  act(() => form().field.onBlur());
  arrive({ email: 'an@tavuro.test', tags: ['a'] });
  expect(form()).toMatchObject({ values: { email: 'an@tavuro.test', tags: ['a'] }, isChanged: false });

  act(() => form().setValues(({ tags = [] }) => ({ tags: [...tags, 'b'] })));
  arrive({ email: 'binh@tavuro.test', tags: [] });
  expect(form()).toMatchObject({ values: { email: 'binh@tavuro.test', tags: ['a', 'b'] }, isChanged: true });

  act(() => form().reset());
  expect(form()).toMatchObject({ values: { email: 'binh@tavuro.test', tags: [] }, isChanged: false });
});

test('a new attempt takes away why the last one has failed, and no other message', async () => {
  const removeHost = setAppFlashHost((options) => raiseBanner({}, options));
  const listTexts = () => listBanners().map(({ options }) => options.message);
  const fail = () => showErrorMessage({ message: 'Wrong password', autoHide: false });
  const send = jest.fn().mockImplementationOnce(fail);
  const { form } = renderForm({ email: 'an@tavuro.test' }, send);

  await act(() => form().submit());
  expect(listTexts()).toEqual(['Wrong password']);
  await act(() => form().submit());
  expect(listTexts()).toEqual([]);
  showInfoMessage({ message: 'Saved', autoHide: false });
  await act(() => form().submit());
  expect(listTexts()).toEqual(['Saved']);
  removeHost();
});
