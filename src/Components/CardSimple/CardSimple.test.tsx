/*
 * Renders a card with given props inside a store and compares the text found under a wrapping
 * view.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';

import { CardSimple, type CardSimpleProps } from '.';

test.each<[string, CardSimpleProps, string]>([
  ['a range', { minPrice: 100_000, maxPrice: 250_000, currencyId: 1 }, 'Price: 100,000đ -\u2060 250,000đ'],
  ['a price without its currency', { minPrice: 100_000 }, ''],
  ['free, whatever the amounts say', { isFree: true, minPrice: 5 }, 'Price: Free'],
  ['nothing but zeros', { minPrice: 0, maxPrice: 0, currencyId: 1 }, ''],
  ['an expense', { price: 50_000 }, 'Expense: 50,000đ'],
  ['a readable and an unreadable record', { metadata: '{', startDay: '5/3/2024' }, 'March052024'],
])('%s', (_name, props, shown) => {
  // Set before rendering, as labels and month names depend on the language.
  setLocale('en');
  render(
    <Provider store={startStore({})}>
      <View testID="card">
        <CardSimple picture="https://pictures/1.png" {...props} />
      </View>
    </Provider>,
  );
  expect(screen.getByTestId('card')).toHaveTextContent(shown);
});
