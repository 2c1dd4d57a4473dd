import { useRef, useState } from 'react';
import { Button, Text } from 'react-native';
import { SatisfactionHelper } from '../core/services/SatisfactionHelper';
import { satisfaction } from '../core/tables/satisfaction';
import type { BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';
import { CsatView } from '../ui/csat/CsatView';

export default function Survey() {
  const sheet = useRef<BottomSheetHandle>(null);
  const [isThere, setThere] = useState(true);
  const [calls, setCalls] = useState<string[]>([]);
  const note = (call: string) => setCalls((before) => [...before, call]);
  return (
    <>
      <Button
        title="Commencer le parcours"
        onPress={() => SatisfactionHelper.getInstance().startBrowseDurationCounting()}
      />
      <Button title="Demander l’avis" onPress={() => sheet.current?.open()} />
      <Button title="Quitter" onPress={() => setThere(false)} />
      <Text>Appels : {calls.join(', ')}</Text>
      {isThere && (
        <CsatView
          refRBSheet={sheet}
          browse={satisfaction.faq}
          sendRating={() => {
            note(sheet.current?.isVisible() ? 'à fermer' : 'fermé');
            if (sheet.current?.isVisible()) sheet.current.close();
          }}
          goback={() => note('retour')}
        />
      )}
    </>
  );
}
