import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { connectV2 } from './connect';

type Props = { count: number; add: (amount: number, note?: string) => void; title: string };

const seen: Props[] = [];
const View = (props: Props) => {
  seen.push(props);
  return null;
};

test('selectors and actions arrive as props; an action takes its first argument alone', () => {
  const add = jest.fn((amount: number, _note?: string) => ({ type: 'add', amount }));
  const store = configureStore({
    reducer: (count: number = 1, action: { type: string; amount?: number }) => count + (action.amount ?? 0),
  });
  const Counter = connectV2({ count: (state: number) => state }, { add })(View);
  render(
    <Provider store={store}>
      <Counter title="Visits" />
    </Provider>,
  );
  expect(seen.at(-1)).toMatchObject({ count: 1, title: 'Visits' });

  act(() => seen.at(-1)!.add(4, 'dropped'));
  expect(add.mock.calls).toEqual([[4]]);
  expect(seen.at(-1)!.count).toBe(5);
});

test('empty tables bind nothing', () => {
  const Plain = () => null;
  expect(connectV2({}, {})(Plain)).toBe(Plain);
  expect(connectV2({})(Plain)).toBe(Plain);
});
