import { useRef, useState } from 'react';
import { Button, Text } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';
import { Layer } from '../ui/layer/Layer';

export default function Sheets() {
  const sheet = useRef<BottomSheetHandle>(null);
  const [closes, setCloses] = useState(0);
  const [layer, setLayer] = useState(false);
  return (
    <>
      <Button title="Ouvrir" onPress={() => sheet.current?.open()} />
      <Text>Fermetures : {closes}</Text>
      <Button title="Couche" onPress={() => setLayer(true)} />
      <BottomSheet ref={sheet} height={320} onClose={() => setCloses((count) => count + 1)}>
        <Text>Contenu</Text>
        <Button title="Fermer" onPress={() => sheet.current?.close()} />
      </BottomSheet>
      <Layer visible={layer}>
        <Button title="Masquer" onPress={() => setLayer(false)} />
      </Layer>
    </>
  );
}
