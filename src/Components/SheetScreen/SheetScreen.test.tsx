import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { screenLayout } from '@/Navigation/screenLayout';

import { SheetScreen } from '.';

const Stack = createStackNavigator();
const Page = ({ navigation }: { navigation: { navigate(name: string): void } }) => (
  <Button title="Readers" onPress={() => navigation.navigate('SHEET')} />
);
const Sheet = () => <SheetScreen title="Read by" />;

test('what lies beneath a sheet can be used while that is still on its way out', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={screenLayout}>
        <Stack.Screen name="PAGE" component={Page} />
        <Stack.Screen name="SHEET" component={Sheet} options={{ presentation: 'transparentModal' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Readers' }));
  expect(screen.queryByRole('button', { name: 'Readers' })).toBeNull();
  jest.useFakeTimers();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => void jest.advanceTimersByTime(50));
  expect(screen.getByRole('button', { name: 'Readers' })).toBeTruthy();
  expect(screen.getByText('Read by', { includeHiddenElements: true })).toBeTruthy();
  jest.useRealTimers();
});
