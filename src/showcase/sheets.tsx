import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { Button, Text, View } from 'react-native';
import { navigate, navigationRef, pop } from '../core/navigation/navigate';
import { ScreenNames } from '../core/navigation/ScreenNames';
import { useBackButton } from '../core/navigation/useBackButton';
import { LoadingIndicator } from '../ui/basics/LoadingIndicator';
import { BottomSheet, type BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';
import { Layer } from '../ui/layer/Layer';

function Sheets() {
  const first = useRef<BottomSheetHandle>(null);
  const second = useRef<BottomSheetHandle>(null);
  const [closes, setCloses] = useState<string[]>([]);
  const [layer, setLayer] = useState(false);
  const note = (what: string) => () => setCloses((before) => [...before, what]);
  Object.assign(window, { first, second, setLayer });
  return (
    <>
      <Button title="Ouvrir" onPress={() => first.current?.open()} />
      <Text>Fermetures : {closes.join(', ')}</Text>
      <Button title="Couche" onPress={() => setLayer(true)} />
      <Button title="Écran" onPress={() => navigate('push', 'FaqScreen', navigationRef.getCurrentRoute()?.key)} />
      <BottomSheet ref={first} height={320} onClose={note('première')}>
        <Text>Contenu</Text>
        <Button title="Fermer" onPress={() => first.current?.close()} />
        <Button title="Autre" onPress={() => second.current?.open()} />
      </BottomSheet>
      <BottomSheet ref={second} height={220} onClose={note('seconde')}>
        <Text>Autre contenu</Text>
      </BottomSheet>
      <Layer visible={layer}>
        <Button title="Masquer" onPress={() => setLayer(false)} />
        <Button title="Feuille" onPress={() => second.current?.open()} />
      </Layer>
    </>
  );
}

function Pushed() {
  const [id] = useState(() => navigationRef.getCurrentRoute()?.key ?? '');
  const [isLoading, setLoading] = useState(true);
  const sheet = useRef<BottomSheetHandle>(null);
  useBackButton(() => pop(id));
  useState(() => setTimeout(() => setLoading(false), 1500));
  return (
    <View>
      <Text>Deuxième écran</Text>
      <Button title="Feuille du second" onPress={() => sheet.current?.open()} />
      <LoadingIndicator isLoading={isLoading} />
      <BottomSheet ref={sheet} height={220}>
        <Text>Feuille du second écran</Text>
        <Button title="Partir" onPress={() => pop(id)} />
      </BottomSheet>
    </View>
  );
}

const Stack = createStackNavigator();

export default function SheetsWithScreens() {
  return (
    <View style={{ height: 760 }}>
      <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right', transitionSpec: { open: { animation: 'timing', config: { duration: 500 } }, close: { animation: 'timing', config: { duration: 500 } } } }}>
          <Stack.Screen name="Sheets" component={Sheets} />
          <Stack.Screen name={ScreenNames.faqScreen} component={Pushed} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}
