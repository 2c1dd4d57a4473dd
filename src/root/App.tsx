import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useDirection } from '../core/i18n/useDirection';
import { navigationRef, type ScreenParams, slideDuration } from '../core/navigation/navigate';
import { type ScreenId, ScreenNames } from '../core/navigation/ScreenNames';
import { platforms } from '../core/settings/platforms';
import { color } from '../core/theme/color';
import { Frame } from './Frame';
import { Opened } from './Opened';
import { followStack } from './pageBack';
import { screens } from './screens';
import { startScreen } from './startScreen';
import { swipeListeners } from './swipeBack';

const Stack = createStackNavigator<Record<ScreenId, ScreenParams | undefined>>();

const slide = { animation: 'timing', config: { duration: slideDuration } } as const;

const common: StackNavigationOptions = {
  headerShown: false,
  // As high as the window: in a browser a card would grow with what should scroll in it.
  cardStyle: { flex: 1, backgroundColor: color.white },
};

/** Takes the place of everything that was there. */
const rootOptions: StackNavigationOptions = {
  ...common,
  animation: 'fade',
  cardOverlayEnabled: false,
};

const pushedOptions: StackNavigationOptions = {
  ...common,
  animation: 'slide_from_right',
  // An iPhone's swipe begins at the very edge: further in, a finger moves maps and rows.
  gestureResponseDistance: 20,
  // iOS keeps the slide that its users know.
  ...(Platform.OS !== platforms.ios && { transitionSpec: { open: slide, close: slide } }),
};

/** No slide, neither in nor out. */
const suddenOptions: StackNavigationOptions = { animation: 'none' };

/** One of these follows the splash screen, and is to be there at once. */
const firstScreens = [
  ScreenNames.introduction,
  ScreenNames.login,
  ScreenNames.home,
  ScreenNames.amcHome,
] as const;

export function App() {
  return (
    <Frame>
      <Screens />
    </Frame>
  );
}

/** One stack of screens. */
function Screens() {
  useEffect(() => {
    for (const id of firstScreens) screens[id].load?.();
  }, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      direction={useDirection()}
      documentTitle={{ enabled: false }}
      initialState={{ routes: [startScreen()] }}
      onReady={() => followStack(navigationRef.getRootState())}
      onStateChange={followStack}
    >
      <Stack.Navigator
        screenListeners={swipeListeners}
        screenOptions={({ navigation, route }) =>
          navigation.getState().routes[0]?.key === route.key ? rootOptions : pushedOptions
        }
      >
        {Object.entries(screens).map(([id, screen]) => (
          <Stack.Screen
            key={id}
            name={id as ScreenId}
            options={id === ScreenNames.createPec ? suddenOptions : undefined}
          >
            {({ route }) => <Opened screen={screen} componentId={route.key} {...route.params} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
