/*
 * Sets up the navigation of the app: a frame around one stack that holds every entry of screens.
 * The stack starts at the screen that startScreen picks, and navigationRef lets code outside the
 * components move it. A route passes its key and params to Opened, which draws the screen and
 * shows nothing while its code is loading.
 */
import { NavigationContainer } from '@react-navigation/native';
import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { type ComponentType, memo, Suspense } from 'react';
import { Platform } from 'react-native';
import { useDirection } from '../../core/i18n/useDirection';
import { navigationRef, type ScreenParams, slideDuration } from '../../core/navigation/navigate';
import type { ScreenId } from '../../core/navigation/ScreenNames';
import { platforms } from '../../core/settings/platforms';
import { Frame } from './Frame';
import { type Screen, screens } from './screens';
import { startScreen } from './startScreen';

/**
 * Params may be undefined for every screen, so a route can be opened without inputs.
 */
const Stack = createStackNavigator<Record<ScreenId, ScreenParams | undefined>>();

/**
 * Opening and closing share this timing, whose duration comes from the navigation module. It has
 * no effect on iOS, where the options leave the transition alone.
 */
const slide = { animation: 'timing', config: { duration: slideDuration } } as const;

const options: StackNavigationOptions = {
  headerShown: false,
  // In a browser a long screen would grow past the window instead of scrolling.
  cardStyle: { flex: 1 },
  // iOS keeps the slide that its users know.
  ...(Platform.OS !== platforms.ios && {
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    transitionSpec: { open: slide, close: slide },
  }),
};

export function App() {
  return (
    <Frame>
      <Screens />
    </Frame>
  );
}

/** One stack of screens. */
function Screens() {
  // The container reads initialState only when it mounts, so later renders do not move the member
  // back. Screens drawn by a function lose the memoizing of React Navigation, which is why Opened
  // is wrapped in memo.
  return (
    <NavigationContainer
      ref={navigationRef}
      direction={useDirection()}
      documentTitle={{ enabled: false }}
      initialState={{ routes: [startScreen()] }}
    >
      <Stack.Navigator screenOptions={options}>
        {Object.entries(screens).map(([id, screen]) => (
          <Stack.Screen key={id} name={id as ScreenId}>
            {({ route }) => <Opened screen={screen} componentId={route.key} {...route.params} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

type OpenedProps = ScreenParams & { screen: Screen; componentId: string };

/** Each screen says which inputs it expects; whoever opens it keeps to that. */
const Opened = memo(function Opened({ screen, ...inputs }: OpenedProps) {
  const Content = screen as ComponentType<typeof inputs>;
  return (
    <Suspense fallback={null}>
      <Content {...inputs} />
    </Suspense>
  );
});
