import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import type { PlanDay } from '@/State/Plan';
import { startStore } from '@/State/testStore';

import { ListTask, type ListTaskProps } from '.';

const mockPush = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: (...given: unknown[]) => mockPush(...given),
}));

const tasks = [
  {
    name: '2030-03-01',
    listTask: [
      { id: 1, foodId: 8, beginTime: '12:30', name: 'Mì Quảng', note: 'Ít cay' },
      { id: 2, whereId: 8, beginTime: '15:00', name: 'Gone', blocked: true },
    ],
  },
  { name: '', listTask: [] },
] as unknown as PlanDay[];

const draw = (props: ListTaskProps) => {
  setLocale('en');
  render(
    <Provider store={startStore({})}>
      <ListTask {...props} />
    </Provider>,
  );
};

test('places open by their own kind, unless they have gone', () => {
  draw({ tasks });
  fireEvent.press(screen.getByRole('button', { name: 'Mì Quảng, Ít cay' }));
  fireEvent.press(screen.getByRole('button', { name: 'Location is not available' }));
  expect(mockPush.mock.calls).toEqual([['LOCATION_DETAIL', { data: { foodId: 8 } }]]);
  expect(screen.queryByText('Gone')).toBeNull();
  expect(screen.getByText('March 01')).toBeVisible();
  expect(screen.getByText('Day 2')).toBeVisible();
});

test('a price of nothing is told, no price is not', () => {
  draw({ tasks, planPrice: 0 });
  expect(screen.getByText(/^Estimated costs/)).toHaveTextContent('Estimated costs: Free');
  screen.unmount();
  draw({ tasks });
  expect(screen.queryByText(/^Estimated costs/)).toBeNull();
});
