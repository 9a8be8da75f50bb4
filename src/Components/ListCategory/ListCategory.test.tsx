import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';

import { ListCategory, type Category } from '.';

const categories: Category[] = [
  { id: 1, title: 'common.all.num', counter: 3 },
  { id: 'other', title: 'common.other' },
  { id: 2, title: 0 },
];

test('tells of the chips that are not selected yet', () => {
  jest.useFakeTimers();
  setLocale('en');
  const onChange = jest.fn();
  render(
    <Provider store={startStore({})}>
      <ListCategory data={categories} selectedId={1} onChange={onChange} />
    </Provider>,
  );
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('All (3)');
  for (const name of ['All (3)', 'Other', '0']) fireEvent.press(screen.getByText(name));
  expect(onChange.mock.calls).toEqual([['other'], [2]]);
  jest.useRealTimers();
});
