/*
 * Checks that closing a sheet takes its route away at once and doesn't wait for the slide down. A
 * page opens a sheet over itself in a real stack navigator, and the test follows whether that page
 * has the focus.
 */
import { NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { SheetScreen } from '.';

/** Time stands still: no motion comes to its end. */
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual<object>('react-native-reanimated'),
  withTiming: (end: number) => end,
}));

const Stack = createStackNavigator();
/**
 * Its `disabled` prop mirrors the focus, which lets the test read the navigation state from the
 * drawn text.
 */
const Page = ({ navigation }: { navigation: { navigate(name: string): void } }) => (
  <Text role="button" disabled={!useIsFocused()} onPress={() => navigation.navigate('SHEET')}>
    Readers
  </Text>
);
const Sheet = () => <SheetScreen title="Read by" />;

test('what lies beneath a sheet can be used while that is still on its way out', async () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="PAGE" component={Page} />
        <Stack.Screen name="SHEET" component={Sheet} options={{ presentation: 'transparentModal' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  // The page may be hidden from screen readers while the sheet covers it, so the query has to
  // include hidden elements.
  const isInFront = () => !screen.getByText('Readers', { includeHiddenElements: true }).props.disabled;
  press('Readers');
  expect(isInFront()).toBe(false);
  press('Close');
  // Closing only schedules the removal of the route; this lets it run before the check.
  await act(async () => undefined);
  expect(isInFront()).toBe(true);
});
