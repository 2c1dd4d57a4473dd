/*
 * Logs a member in, then shows the SOS contact widget and a button that opens its sheet through
 * the ref. Both callbacks of the widget add to one list, printed at the top, so that each call can
 * be read on the screen.
 */
import { useEffect, useRef, useState } from 'react';
import { Button, Text } from 'react-native';
import { SosContact } from '../shared/sosContact/SosContact';
import type { BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';
import { logIn } from './logIn';

export default function Emergency() {
  const sheet = useRef<BottomSheetHandle>(null);
  const [isLoggedIn, setLoggedIn] = useState(false);
  const [calls, setCalls] = useState<string[]>([]);
  // Builds on the list before it, so two calls in one render both stay.
  const note = (call: string) => setCalls((before) => [...before, call]);
  useEffect(() => {
    void logIn('0600000001').then(() => setLoggedIn(true));
  }, []);
  return (
    isLoggedIn && (
      <>
        <Text>Appels : {calls.join(', ')}</Text>
        <Button title="Mettre à jour" onPress={() => sheet.current?.open()} />
        <SosContact
          ref={sheet}
          onSaved={({ secondaryPhone }) => note(secondaryPhone || 'sans numéro')}
          onSeeProfile={() => note('profil')}
        />
      </>
    )
  );
}
