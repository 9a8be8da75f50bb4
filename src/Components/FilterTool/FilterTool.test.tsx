import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { LayerHost } from '@/Components/Modal';
import { setLocale } from '@/Locales';
import { GeneralInformationActions } from '@/State/GeneralInformation';
import { SettingActions } from '@/State/Setting';
import { startStore } from '@/State/testStore';
import { setStoreHandle } from '@/Utils/storeHandle';

import { FilterTool } from '.';

let mockIsLate = false;
jest.mock('@/Components/ModalFilter/useFilterSliders', () => {
  const { useFilterSliders } = jest.requireActual<Sliders>('@/Components/ModalFilter/useFilterSliders');
  return {
    useFilterSliders(...[begin]: Parameters<typeof useFilterSliders>) {
      const sliders = useFilterSliders(begin);
      return { ...sliders, read: () => (mockIsLate ? begin : sliders.read()) };
    },
  };
});
type Sliders = typeof import('@/Components/ModalFilter/useFilterSliders');

beforeEach(() => {
  setLocale('en');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const VND_TO_USD = 0.00005;
const start = () => {
  const store = startStore({});
  setStoreHandle(store);
  const exchangeRate = { VNDUSD: VND_TO_USD };
  store.dispatch(
    GeneralInformationActions.getGeneralInformationSuccess({ currency: [], measurement: [], exchangeRate }),
  );
  const onChangeFilter = jest.fn();
  const onChangeOrder = jest.fn();
  render(
    <Provider store={store}>
      <LayerHost>
        <FilterTool onChangeFilter={onChangeFilter} onChangeOrder={onChangeOrder} />
      </LayerHost>
    </Provider>,
  );
  return { store, onChangeFilter, onChangeOrder };
};

const letMove = () => act(() => jest.advanceTimersByTime(1500));
const press = (role: 'button' | 'switch' | 'radio', name: string | RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }));
  letMove();
};
const isOn = (name: string) => !!screen.queryByRole('switch', { name, checked: true });
const raise = (slider: string) =>
  fireEvent(screen.getByLabelText(slider), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

const EVERYTHING = { point: 0 };
const FREE = { minPrice: 0, maxPrice: 0 };

test('each shortcut applies itself, leaves the other one alone, and a second press takes it back', () => {
  const { onChangeFilter } = start();
  press('switch', 'Free');
  press('switch', '300m');
  expect([isOn('Free'), isOn('300m'), !!screen.queryByTestId('filter-dot')]).toEqual([true, true, true]);
  press('switch', 'Free');
  press('switch', '300m');
  expect([isOn('Free'), isOn('300m'), !!screen.queryByTestId('filter-dot')]).toEqual([false, false, false]);
  expect(onChangeFilter.mock.calls).toEqual([
    [{ ...EVERYTHING, ...FREE }],
    [{ ...EVERYTHING, ...FREE, distance: 0.3 }],
    [{ ...EVERYTHING, distance: 0.3 }],
    [EVERYTHING],
  ]);
});

test('only what was applied is reported, kept and marked', () => {
  const { onChangeFilter } = start();
  press('button', 'Filter');
  press('button', 'Cancel');
  expect(screen.queryByText('Apply')).toBeNull();

  press('button', 'Filter');
  raise('rating scale');
  press('button', 'Close');
  expect(onChangeFilter).not.toHaveBeenCalled();
  expect(screen.queryByTestId('filter-dot')).toBeNull();

  press('switch', '300m');
  expect(onChangeFilter).toHaveBeenLastCalledWith({ ...EVERYTHING, distance: 0.3 });

  press('button', 'Filter');
  expect(screen.getByText('0.3 km')).toBeTruthy();
  press('button', 'Reset');
  raise('rating scale');
  press('button', 'Apply');
  expect(onChangeFilter).toHaveBeenLastCalledWith({ ...EVERYTHING, point: 5 });
  expect([isOn('300m'), !!screen.queryByTestId('filter-dot')]).toEqual([false, true]);
});

test('a moved slider can be reset at once, though phones tell of its value a moment later', () => {
  start();
  press('button', 'Filter');
  mockIsLate = true;
  raise('rating scale');
  mockIsLate = false;
  expect(screen.getByText('Reset')).toBeTruthy();
});

test('another currency takes the prices along', () => {
  const { store, onChangeFilter } = start();
  press('button', 'Filter');
  fireEvent.changeText(screen.getByLabelText('From'), '1000000');
  press('button', 'Apply');
  expect(onChangeFilter).toHaveBeenLastCalledWith({ ...EVERYTHING, minPrice: 50 });

  act(() => void store.dispatch(SettingActions.updateUserSettingSuccess({ currencyCode: 'USD' })));
  press('button', 'Filter');
  expect(screen.getByLabelText('From').props.value).toBe('50');
  press('button', 'Reset');
  press('button', 'Apply');
  expect(onChangeFilter).toHaveBeenLastCalledWith(EVERYTHING);
});

test('the chosen order is reported and named on its chip', () => {
  const { onChangeOrder } = start();
  press('button', 'Order by distance');
  press('radio', 'Price from high to low');
  expect(onChangeOrder.mock.calls).toEqual([
    [expect.objectContaining({ key: 'PRICE_DESC', filterBy: 'maxPriceUSD', value: 'DESC' })],
  ]);
  expect(screen.getByRole('button', { name: 'Order by price' })).toBeTruthy();
  expect(screen.queryByRole('radio')).toBeNull();
});
