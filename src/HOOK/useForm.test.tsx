import { act, renderHook } from '@testing-library/react-native';

import { useForm } from './useForm';

const validate = ({ email }: { email: string }): Record<string, string> =>
  email ? {} : { email: 'Required' };

test('good values are sent once at a time; the service has its say until the next change', async () => {
  let answer = () => {};
  const send = jest.fn(
    (_values, setFieldError) =>
      new Promise<void>((resolve) => {
        answer = () => {
          setFieldError('email', 'Taken');
          resolve();
        };
      }),
  );
  const { result } = renderHook(() => useForm({ email: '' }, validate, send));
  const form = () => result.current;

  await act(() => form().submit());
  expect(send).not.toHaveBeenCalled();
  expect([form().touched.email, form().errors.email]).toEqual([true, 'Required']);

  act(() => form().setFieldValue('email', 'an@tavuro.test'));
  act(() => void [form().submit(), form().submit()]);
  expect(send).toHaveBeenCalledTimes(1);
  expect(form().isSubmitting).toBe(true);

  await act(async () => answer());
  expect([form().isSubmitting, form().errors.email]).toEqual([false, 'Taken']);
  act(() => form().setFieldValue('email', 'binh@tavuro.test'));
  expect(form().errors.email).toBeUndefined();
});
