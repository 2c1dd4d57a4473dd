import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Covered } from '../layer/Covered';
import { Layer } from '../layer/Layer';

type Props = {
  isLoading?: boolean;
  /** What waits, where the rest of the screen can be used on: its way back above all. */
  children?: ReactNode;
};

/** Blocks the whole window for as long as a screen waits, or only its children. */
export function LoadingIndicator({ isLoading = false, children }: Props) {
  if (children === undefined) {
    return (
      <Layer visible={isLoading} fadeDuration={0}>
        <Spinner />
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

const Spinner = () => (
  <View style={styles.box}>
    <ActivityIndicator accessible aria-busy accessibilityLabel={translate('processing')} />
  </View>
);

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
});
