/*
 * Exercises bottom sheets alone, over a layer and across a change of screen. Sheets are opened and
 * closed through refs, while the layer is driven by state. From inside the first sheet a second
 * screen can be pushed, which shows a loading indicator for a second and goes back with the back
 * button. Both screens get their route key as `componentId`, which they hand to `navigate` and
 * `pop`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { Button, Text, View } from 'react-native';
import {
  navigate,
  navigationRef,
  navigationType,
  pop,
  type ScreenProps,
} from '../core/navigation/navigate';
import { ScreenNames } from '../core/navigation/ScreenNames';
import { useBackButton } from '../core/navigation/useBackButton';
import { LoadingIndicator } from '../ui/basics/LoadingIndicator';
import { BottomSheet, type BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';
import { Layer } from '../ui/layer/Layer';

function Sheets({ componentId }: ScreenProps) {
  // One sheet with three ways in: the screen's button, the button in the layer and the reopening
  // from `Content`. It stands outside the layer, so hiding the layer doesn't unmount it.
  const sheet = useRef<BottomSheetHandle>(null);
  // Raised by the sheet's `onClose`, from the previous count, so closings that follow each other
  // closely are each counted.
  const [closes, setCloses] = useState(0);
  const [layer, setLayer] = useState(false);
  const list = useRef<BottomSheetHandle>(null);
  // Zero until a line is chosen, as the lines start at 1. Inside the list, the `row` of the map
  // hides this one, so each button sets its own number.
  const [row, setRow] = useState(0);
  return (
    <>
      <Text>Fermetures : {closes}</Text>
      <Button title="Ouvrir" onPress={() => sheet.current?.open()} />
      <Button title="Couche" onPress={() => setLayer(true)} />
      <BottomSheet ref={sheet} height={320} onClose={() => setCloses((count) => count + 1)}>
        <Content onClose={() => sheet.current?.close()} onReopen={() => sheet.current?.open()} />
        <Button
          title="Autre écran"
          onPress={() => navigate(navigationType.push, ScreenNames.about, componentId)}
        />
      </BottomSheet>
      <Button title="Deux hauteurs" onPress={() => list.current?.open()} />
      <BottomSheet ref={list} firstHeight={200} height={600} label="Liste">
        {rows.map((row) => (
          <Button key={row} title={`Ligne ${row}`} onPress={() => setRow(row)} />
        ))}
      </BottomSheet>
      <Text>Choix : {row}</Text>
      <Layer visible={layer}>
        <Button title="Feuille" onPress={() => sheet.current?.open()} />
        <Button title="Masquer" onPress={() => setLayer(false)} />
      </Layer>
    </>
  );
}

/**
 * The numbers 1 to 25: index 0 gives 1 and index 24 gives 25. `Sheets` may use it from above
 * because it is read at render, after the module has loaded.
 */
const rows = Array.from({ length: 25 }, (_, index) => index + 1);

/** New each time that the sheet opens. */
function Content({ onClose, onReopen }: { onClose: () => void; onReopen: () => void }) {
  // Local to the content, so it shows whether the content was made anew: after three presses, a
  // reopened sheet starts again at 0.
  const [presses, setPresses] = useState(0);
  return (
    <>
      <Button title={`Appuis : ${presses}`} onPress={() => setPresses(presses + 1)} />
      <Button title="Fermer" onPress={onClose} />
      <Button
        title="Fermer et ouvrir"
        onPress={() => {
          onClose();
          // Opens the sheet again 100 ms after the close was asked for, not in the same step. The
          // callback goes through the ref held by `Sheets`, so it doesn't need this content to be
          // mounted still, and the timer isn't cancelled if it goes.
          setTimeout(onReopen, 100);
        }}
      />
    </>
  );
}

/** Waits for its first answer as soon as it is there. */
function OtherScreen({ componentId }: ScreenProps) {
  // True from the first render, so the indicator is asked for at once, while the screen is still
  // sliding in.
  const [isLoading, setLoading] = useState(true);
  // Pops this very screen, by the key of its route.
  useBackButton(() => pop(componentId));
  useEffect(() => {
    const answer = setTimeout(() => setLoading(false), 1000);
    // Leaving before the second is up cancels the timer, so no state is set on a screen that is
    // gone. The empty dependency list starts it once per visit.
    return () => clearTimeout(answer);
  }, []);
  return (
    <>
      <Text>Second écran</Text>
      <LoadingIndicator isLoading={isLoading} />
    </>
  );
}

/**
 * Kept at module level so that its type, and with it the state of its screens, stays the same
 * between renders.
 */
const Stack = createStackNavigator();

/**
 * The screens use render functions instead of `component`, because the route key has to be passed
 * on under the name `componentId`.
 */
export default function SheetsWithScreens() {
  return (
    <View style={{ height: 760 }}>
      <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
          <Stack.Screen name="Sheets">
            {({ route }) => <Sheets componentId={route.key} />}
          </Stack.Screen>
          <Stack.Screen name={ScreenNames.about}>
            {({ route }) => <OtherScreen componentId={route.key} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}
