// The smallest app that shows a screen like the first one of ours, on the same libraries: `npm run measure` compares
// what the two cost until that stands.
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { FlatList, Pressable, Text, TextInput, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Provider, useSelector } from 'react-redux';
import createSagaMiddleware from 'redux-saga';

/**
 * Lies outside this app's folder; Metro finds it because its configuration also watches `assets`.
 */
const picture = require('../../assets/generated/icon.png');

const names = ['Hanoi', 'Hue', 'Da Nang', 'Hoi An', 'Da Lat', 'Sa Pa'];
/**
 * Without reducers the list stays as it starts; the slice only gives the store something to hold
 * and `Places` something to select.
 */
const places = createSlice({ name: 'places', initialState: names, reducers: {} });
const sagas = createSagaMiddleware();
const store = configureStore({
  reducer: { places: places.reducer },
  // Leaves out the thunk middleware and adds sagas to the rest of the standard ones.
  middleware: (standard) => standard({ thunk: false }).concat(sagas),
});
// Has to follow `configureStore`: a saga cannot run before its middleware is part of a store. This
// one ends at once.
sagas.run(function* root() {});
/**
 * The link completes without a result, so the client is set up but reaches no server.
 */
const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

/**
 * Shrinks to 0.9 while pressed and springs back to 1. The shared value drives the style directly,
 * so a press does not render the component again. `style` may be left out, as `Way` does.
 */
function Button({ style, children }) {
  const scale = useSharedValue(1);
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={[style, scaleStyle]}>
      <Pressable onPressIn={() => scale.set(withSpring(0.9))} onPressOut={() => scale.set(withSpring(1))}>
        {children}
      </Pressable>
    </Animated.View>
  );
}

const Way = ({ name }) => (
  <Button>
    <LinearGradient colors={['#2b2', '#6e0']} style={{ width: 50, height: 50, borderRadius: 12 }}>
      <Image source={picture} style={{ width: 24, height: 24 }} />
    </LinearGradient>
    <Text>{name}</Text>
  </Button>
);

/**
 * 48% and a margin of 1% on either side make half the width, so the six places stand in three rows
 * of two.
 */
const Card = ({ name }) => (
  <Button style={{ width: '48%', height: 125, margin: '1%' }}>
    <Image source={picture} style={{ height: 125 }} />
    <LinearGradient colors={['#0000', '#000a']} style={{ position: 'absolute', bottom: 0, width: '100%' }}>
      <Text style={{ color: 'white', textAlign: 'center' }}>{name}</Text>
    </LinearGradient>
  </Button>
);

function Places() {
  const shown = useSelector((state) => state.places);
  return (
    <Animated.View entering={FadeIn} style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {shown.map((name) => (
        <Card key={name} name={name} />
      ))}
    </Animated.View>
  );
}

/**
 * Each element is one row of the list, which takes its `key` as the key of the row. They are made
 * once, outside any component, so a new rendering of `First` gets the same ones.
 */
const rows = [
  <Image key="head" source={picture} style={{ height: 180 }} />,
  <TextInput key="search" placeholder="Where do you want to go?" />,
  <View key="ways" style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
    {['Nearby', 'Plans', 'My map', 'Saved', 'Voucher'].map((name) => (
      <Way key={name} name={name} />
    ))}
  </View>,
  <Places key="places" />,
];
const First = () => <FlatList data={rows} renderItem={({ item }) => item} />;

const Stack = createStackNavigator();
/**
 * All five tabs use this component, yet each has a stack of its own. Tabs are built when first
 * opened, so a start pays for one.
 */
const HomeStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="First" component={First} />
  </Stack.Navigator>
);

const Tab = createBottomTabNavigator();
const tabBarIcon = () => <Image source={picture} style={{ width: 24, height: 24 }} />;

// The gesture root needs `flex: 1` to fill the window; without it, the navigation inside would
// have no height.
registerRootComponent(() => (
  <Provider store={store}>
    <ApolloProvider client={client}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <NavigationContainer>
          <Tab.Navigator screenOptions={{ headerShown: false, tabBarIcon }}>
            {['Home', 'Community', 'Contribute', 'Message', 'Profile'].map((name) => (
              <Tab.Screen key={name} name={name} component={HomeStack} />
            ))}
          </Tab.Navigator>
        </NavigationContainer>
      </GestureHandlerRootView>
    </ApolloProvider>
  </Provider>
));
