import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { TextInput } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { LANGUAGE } from '@/Config/language';
import { LanguageContext } from '@/HOOK/wrappers/language';
import { setLocale } from '@/Locales';

import { Rating, type RatingRef } from './index';

test('reports each move and its end, and goes back to 0 without a report', () => {
  const rating = createRef<RatingRef>();
  const [onValuesChange, onValuesChangeFinish] = [jest.fn(), jest.fn()];
  render(<Rating ref={rating} values={[50]} {...{ onValuesChange, onValuesChangeFinish }} />);
  expect(screen.getByText('50')).toBeTruthy();

  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  expect([onValuesChange.mock.calls, onValuesChangeFinish.mock.calls]).toEqual([[[[55]]], [[[55]]]]);
  expect(screen.getByText('55')).toBeTruthy();

  act(() => rating.current?.reset());
  expect(screen.getByText('0')).toBeTruthy();
  expect(onValuesChange).toHaveBeenCalledTimes(1);
});

test('a press on a picture chooses the best score of its level', () => {
  const onValuesChangeFinish = jest.fn();
  render(<Rating values={[50]} onValuesChangeFinish={onValuesChangeFinish} />);
  const pictures = screen.UNSAFE_getAllByType(KivImage);
  for (const level of [4, 5, 0]) fireEvent.press(pictures[level]!);
  expect(onValuesChangeFinish.mock.calls.flat(2)).toEqual([90, 100, 25]);
  expect(screen.getByText('25')).toBeTruthy();
});

test('the name of the score speaks the new language at once', async () => {
  const draw = (language: LANGUAGE) => {
    setLocale(language);
    return (
      <LanguageContext value={language}>
        <Rating values={[50]} />
      </LanguageContext>
    );
  };
  render(draw(LANGUAGE.VI));
  screen.rerender(draw(LANGUAGE.EN));
  const shown = () => screen.UNSAFE_getByType(TextInput).props.jestAnimatedProps.value.text;
  await waitFor(() => expect(shown()).toBe('Normal'));
});
