// The smallest app with one screen on the libraries that the first screen of ours stands on:
// `npm run measure` compares the two.
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Provider, useSelector } from 'react-redux';
import createSagaMiddleware from 'redux-saga';

const greeting = createSlice({ name: 'greeting', initialState: 'Home', reducers: {} });
const sagas = createSagaMiddleware();
const store = configureStore({
  reducer: { greeting: greeting.reducer },
  middleware: (standard) => standard({ thunk: false }).concat(sagas),
});
sagas.run(function* root() {});
const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

const Stack = createStackNavigator();
function Home() {
  const text = useSelector((state) => state.greeting);
  return (
    <Animated.View>
      <Image style={{ width: 1, height: 1 }} />
      <Text>{text}</Text>
    </Animated.View>
  );
}

registerRootComponent(() => (
  <Provider store={store}>
    <ApolloProvider client={client}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="HOME" component={Home} />
          </Stack.Navigator>
        </NavigationContainer>
      </GestureHandlerRootView>
    </ApolloProvider>
  </Provider>
));
