import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { Pressable } from 'react-native';

import { LANGUAGE } from '@/Config/language';
import { setLocale, t } from '@/Locales';

import { endDoublePress } from '../useMeantPress';
import { LanguageContext } from './language';
import { hasSameProps, withMemo } from './withMemo';
import { withPreventDoubleClick } from './withPreventDoubleClick';

const handler = () => undefined;
const Word = () => <Pressable accessibilityLabel={t('common.close')} />;

test.each([
  ['a renamed prop', { a: undefined }, { b: 1 }, false],
  ['lists of the same content', { list: [1, { a: 2 }] }, { list: [1, { a: 2 }] }, true],
  ['the same handler', { onPress: handler }, { onPress: handler }, true],
  ['a new handler', { onPress: handler }, { onPress: () => undefined }, false],
  ['one prop more', { a: 1 }, { a: 1, b: undefined }, false],
  ['an element drawn anew', { children: <Word /> }, { children: <Word /> }, false],
])('%s', (_name, previous, next, same) => expect(hasSameProps(previous, next)).toBe(same));

test('another language redraws what is memoised, and the plain components that it holds', () => {
  const Frame = withMemo(({ children }: { children: ReactNode }) => children);
  const Screen = withMemo(() => (
    <Frame>
      <Word />
    </Frame>
  ));
  const screenElement = <Screen />;
  let speak = (_language: LANGUAGE) => {};
  const App = () => {
    const [language, setLanguage] = useState<LANGUAGE>(LANGUAGE.EN);
    speak = setLanguage;
    setLocale(language);
    return <LanguageContext value={language}>{screenElement}</LanguageContext>;
  };
  render(<App />);
  expect(screen.getByLabelText('Close')).toBeTruthy();
  act(() => speak(LANGUAGE.VI));
  expect(screen.getByLabelText('Đóng')).toBeTruthy();
});

test('one press of a burst reaches the handler of the latest drawing, without its event', () => {
  jest.useFakeTimers();
  const Guarded = withPreventDoubleClick(Pressable);
  const [first, latest] = [jest.fn(), jest.fn()];
  render(<Guarded testID="button" onPress={first} />);
  screen.rerender(<Guarded testID="button" onPress={latest} />);

  const pressAfter = (ms: number) => {
    jest.advanceTimersByTime(ms);
    fireEvent.press(screen.getByTestId('button'), { nativeEvent: {} });
  };
  [0, 400, 400, 400].forEach(pressAfter);
  expect(latest.mock.calls).toEqual([[]]);
  pressAfter(600);
  expect(latest).toHaveBeenCalledTimes(2);
  expect(first).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('the second press of a double press does nothing to what has come under the finger', () => {
  jest.useFakeTimers();
  const Guarded = withPreventDoubleClick(Pressable);
  const [open, stray] = [jest.fn(), jest.fn()];
  render(
    <>
      <Guarded testID="opens" onPress={open} />
      <Guarded testID="came" onPress={stray} />
    </>,
  );
  const press = (name: string, pageX: number, wait = 0) => {
    jest.advanceTimersByTime(wait);
    fireEvent.press(screen.getByTestId(name), { nativeEvent: { pageX, pageY: 40 } });
  };
  press('opens', 30);
  press('came', 34, 150);
  press('came', 34, 150);
  expect([open, stray].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  press('came', 34, 600);
  press('opens', 200, 100);
  expect([open, stray].map(({ mock }) => mock.calls.length)).toEqual([2, 1]);
  // What is typed between two presses brings something that the second one is meant for.
  press('opens', 200, 600);
  endDoublePress();
  press('came', 200, 100);
  expect(stray).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
