import { useEffect, useState } from 'react';
import { Button, Text } from 'react-native';
import { SatisfactionHelper } from '../core/services/SatisfactionHelper';
import { satisfaction } from '../core/tables/satisfaction';
import { useSurvey } from '../shared/survey/useSurvey';

export default function Survey() {
  const [isThere, setThere] = useState(true);
  const [ends, setEnds] = useState(0);
  useEffect(() => SatisfactionHelper.getInstance().getSatisfactionApi(), []);
  return (
    <>
      <Text>Fins : {ends}</Text>
      <Button title="Quitter" onPress={() => setThere(false)} />
      {isThere && <Journey onEnd={() => setEnds((before) => before + 1)} />}
    </>
  );
}

function Journey({ onEnd }: { onEnd: () => void }) {
  const { offer, finish, survey } = useSurvey(satisfaction.createAmc, onEnd);
  return (
    <>
      <Button title="Demander l’avis" onPress={() => offer()} />
      <Button title="Terminer" onPress={finish} />
      {survey}
    </>
  );
}
