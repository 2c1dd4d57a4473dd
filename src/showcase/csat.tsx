/*
 * Tries the satisfaction survey from both of its entrances, the delayed offer and the last button
 * of a journey, and counts how often the journey ends.
 */
import { useEffect, useState } from 'react';
import { Button, Text } from 'react-native';
import { SatisfactionHelper } from '../core/services/SatisfactionHelper';
import { satisfaction } from '../core/tables/satisfaction';
import { useSurvey } from '../shared/survey/useSurvey';

export default function Survey() {
  // Turning this off unmounts Journey and its survey while the page and its count stay, as when a
  // member leaves a screen.
  const [isThere, setThere] = useState(true);
  const [ends, setEnds] = useState(0);
  useEffect(() => SatisfactionHelper.getInstance().getSatisfactionApi(), []);
  // The survey lies over every button: the window tells when to leave.
  useEffect(() => {
    const leave = () => setThere(false);
    window.addEventListener('leave', leave);
    return () => window.removeEventListener('leave', leave);
  }, []);
  return (
    <>
      <Text>Fins : {ends}</Text>
      {isThere && <Journey onEnd={() => setEnds((before) => before + 1)} />}
    </>
  );
}

function Journey({ onEnd }: { onEnd: () => void }) {
  // The offer is wrapped in a function where it is used, because onPress passes an event that
  // would otherwise be taken for the delay; finish takes no argument and is passed as it is.
  const { offer, finish, survey } = useSurvey(satisfaction.createAmc, onEnd);
  return (
    <>
      <Button title="Demander l’avis" onPress={() => offer()} />
      <Button title="Terminer" onPress={finish} />
      {survey}
    </>
  );
}
