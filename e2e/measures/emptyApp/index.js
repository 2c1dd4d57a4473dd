/*
 * Registers a navigation stack with a single screen of one word, the least an app needs to start
 * on these libraries.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { createElement as element } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

// What any app on these libraries costs before it does something.
const Stack = createStackNavigator();
const Hello = () => element(Text, null, 'Bonjour');
const screens = element(
  Stack.Navigator,
  null,
  element(Stack.Screen, { name: 'Hello', component: Hello }),
);
// The order of nesting matters: a navigator has to stand inside a NavigationContainer, and the
// stack reads the safe-area insets from the provider around it.
registerRootComponent(() =>
  element(SafeAreaProvider, null, element(NavigationContainer, null, screens)),
);
