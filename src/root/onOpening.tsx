import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { translate } from '../core/i18n/translate';
import { persist } from '../ui/layer/persist';
import { Settling } from '../ui/layer/Settling';

/** A screen whose code is loaded when it opens, or ahead of that with `load`. */
export function onOpening<Inputs extends object>(fetch: () => Promise<ComponentType<Inputs>>) {
  const load = () => persist(fetch);
  return Object.assign((inputs: Inputs) => <Fetched load={load} inputs={inputs} />, { load });
}

type Props<Inputs> = { load: () => Promise<ComponentType<Inputs>>; inputs: Inputs };

/** React's own `lazy` would keep the screen blank for a while even when its code is there. */
function Fetched<Inputs extends object>({ load, inputs }: Props<Inputs>) {
  const [Content, setContent] = useState<ComponentType<Inputs>>();
  useEffect(() => {
    void load().then((loaded) => setContent(() => loaded));
  }, [load]);
  if (!Content) return <Waiting />;
  return (
    <>
      <Content {...inputs} />
      <Settling />
    </>
  );
}

/** Most screens are there before anybody would notice a spinner. */
function Waiting() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 500);
    return () => clearTimeout(timer);
  }, []);
  if (!isLong) return null;
  return (
    <View style={styles.middle}>
      <ActivityIndicator accessibilityLabel={translate('processing')} />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
