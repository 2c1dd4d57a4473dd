import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Covered } from '../layer/Covered';
import { Layer } from '../layer/Layer';
import { TextButton } from '../popups/TextButton';

type Props = {
  isLoading?: boolean;
  /** For a wait over the whole window that the member may give up. */
  onCancel?: () => void;
  /** What waits, where the rest of the screen can be used on: its way back above all. */
  children?: ReactNode;
};

/** Blocks the whole window for as long as a screen waits, or only its children. */
export function LoadingIndicator({ isLoading = false, onCancel, children }: Props) {
  if (children === undefined) {
    return (
      <Layer visible={isLoading} onBack={onCancel} fadeDuration={0}>
        <Spinner>{onCancel && <CancelButton onPress={onCancel} />}</Spinner>
      </Layer>
    );
  }
  return (
    <View style={styles.body}>
      <Covered isCovered={isLoading} style={styles.body}>
        {children}
      </Covered>
      {isLoading && (
        <View style={styles.backdrop}>
          <Spinner />
        </View>
      )}
    </View>
  );
}

const Spinner = ({ children }: { children?: ReactNode }) => (
  <View style={styles.box}>
    <ActivityIndicator accessible aria-busy accessibilityLabel={translate('processing')} />
    {children}
  </View>
);

/** Most waits are over before anybody could read it. */
const cancelDelay = 3000;

function CancelButton({ onPress }: { onPress: () => void }) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setShown, cancelDelay, true);
    return () => clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  return (
    <View style={styles.cancel}>
      <TextButton label={translate('cancel')} color={color.forestGreen} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.blackWithLightOpacity,
  },
  box: {
    width: scale(100),
    height: scale(100),
    borderRadius: scale(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  // The spinner keeps its place.
  cancel: { position: 'absolute', bottom: scale(10) },
});
