import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { LayerHost } from '@/Components/Modal';
import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';

import { useLeaveQuestion } from './useLeaveQuestion';

const Stack = createStackNavigator();

const openForm = (open?: (goOn: () => void) => void, isOnItsWay = false) => {
  setLocale('en');
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const ways = {} as { leave: (go?: () => void) => void; fail: () => void };
  function Form() {
    const [isSubmitting, setSubmitting] = useState(isOnItsWay);
    ways.fail = () => setSubmitting(false);
    const { leave, renderLeaveQuestion } = useLeaveQuestion({
      form: { isChanged: true, isSubmitting },
      open,
    });
    ways.leave = leave;
    return renderLeaveQuestion() || null;
  }
  render(
    <Provider store={startStore({})}>
      <LayerHost>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="Home">{() => <Text>Home</Text>}</Stack.Screen>
            <Stack.Screen name="Form" component={Form} />
            <Stack.Screen name="Other">{() => <Text>Other</Text>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </LayerHost>
    </Provider>,
  );
  act(() => navigation.navigate('Form' as never));
  const getPlace = () => navigation.getCurrentRoute()?.name;
  return { navigation, ways, getPlace };
};

test('"back" asks, and asks again when the user has stayed', () => {
  const opened: (() => void)[] = [];
  const { navigation, getPlace } = openForm((goOn) => opened.push(goOn));
  act(() => navigation.goBack());
  act(() => navigation.goBack());
  expect([opened.length, getPlace()]).toEqual([2, 'Form']);
  act(opened[1]);
  expect(getPlace()).toBe('Home');
});

test('the question goes on only when it is answered with yes', () => {
  jest.useFakeTimers();
  const { navigation, getPlace } = openForm();
  const answer = (name: string) => {
    act(() => navigation.goBack());
    fireEvent.press(screen.getByText(name));
    act(() => jest.advanceTimersByTime(1000));
    return getPlace();
  };
  expect([answer('No'), answer('Discard change')]).toEqual(['Form', 'Home']);
  jest.useRealTimers();
});

test('a form that is on its way says so instead of promising that nothing will be saved', () => {
  const askForDraft = jest.fn();
  const { navigation } = openForm(askForDraft, true);
  act(() => navigation.goBack());
  expect(askForDraft).not.toHaveBeenCalled();
  expect(screen.getByText(/being sent, also if you leave/)).toBeTruthy();
  expect(screen.queryByText('Discard change')).toBeNull();
});

test('a form that fails while its user reads that it is being sent is not left by a "Yes" to that', () => {
  jest.useFakeTimers();
  const { navigation, ways, getPlace } = openForm(undefined, true);
  act(() => navigation.goBack());
  const yes = screen.getByText('Yes');
  act(() => ways.fail());
  fireEvent.press(yes);
  act(() => jest.advanceTimersByTime(1000));
  expect([getPlace(), screen.queryByText('Discard change')]).toEqual(['Form', null]);
  jest.useRealTimers();
});

test('after saving and at log-out nobody is asked', () => {
  const saved = openForm();
  act(() => saved.ways.leave());
  expect(saved.getPlace()).toBe('Home');
  screen.unmount();
  const left = openForm();
  act(() => left.navigation.dispatch(CommonActions.reset({ routes: [{ name: 'Home' }] })));
  expect(left.getPlace()).toBe('Home');
});

test('a form that is saved while the user looks at another screen goes from behind it', () => {
  const { navigation, ways, getPlace } = openForm();
  act(() => navigation.navigate('Other' as never));
  act(() => ways.leave());
  expect(getPlace()).toBe('Other');
  act(() => navigation.goBack());
  expect(getPlace()).toBe('Home');
});
