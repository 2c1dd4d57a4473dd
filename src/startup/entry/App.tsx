import { NavigationContainer } from '@react-navigation/native';
import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import {
  type ComponentType,
  memo,
  Suspense,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Platform } from 'react-native';
import { i18n, isRTL } from '../../core/i18n/i18n';
import { applyLanguageAtStart } from '../../core/i18n/languageAtStart';
import { navigationRef, type ScreenParams, slideDuration } from '../../core/navigation/navigate';
import type { ScreenId } from '../../core/navigation/ScreenNames';
import { platforms } from '../../core/settings/platforms';
import { LayoutDirection } from '../../platform/layoutDirection';
import { type Screen, screens } from './screens';
import { startScreen } from './startScreen';

const Stack = createStackNavigator<Record<ScreenId, ScreenParams | undefined>>();

const slide = { animation: 'timing', config: { duration: slideDuration } } as const;

const options: StackNavigationOptions = {
  headerShown: false,
  // iOS keeps the slide that its users know.
  ...(Platform.OS !== platforms.ios && {
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    transitionSpec: { open: slide, close: slide },
  }),
};

/** The whole app: one stack of screens, laid out from the side that the language reads from. */
export function App() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    applyLanguageAtStart().finally(() => setReady(true));
  }, []);
  const direction = useSyncExternalStore(i18n.onChange, () => (isRTL() ? 'rtl' : 'ltr'));
  if (!isReady) return null;
  return (
    <LayoutDirection direction={direction}>
      <NavigationContainer
        ref={navigationRef}
        direction={direction}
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
    </LayoutDirection>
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
