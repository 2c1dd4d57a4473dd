import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Layer } from '../layer/Layer';

/** Blocks the whole window for as long as a screen waits. */
export const LoadingIndicator = ({ isLoading = false }: { isLoading?: boolean }) => (
  <Layer visible={isLoading} fadeDuration={0}>
    <View style={styles.box}>
      <ActivityIndicator
        animating={isLoading}
        accessible
        aria-busy={isLoading}
        accessibilityLabel={translate('processing')}
      />
    </View>
  </Layer>
);

const styles = StyleSheet.create({
  box: {
    width: scale(100),
    height: scale(100),
    borderRadius: scale(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
});
