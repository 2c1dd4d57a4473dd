/*
 * Lays a drawing above a centred title and message on a card, inside a layer that follows
 * `visible`. It keeps no state and gives the layer no way to close itself, so the handlers of
 * `children` have to change `visible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scale } from '../../core/theme/windowDimensions';
import { Layer } from '../../ui/layer/Layer';
import { Card } from '../../ui/popups/Card';
import { TitledMessage } from '../../ui/popups/TitledMessage';

type Props = {
  visible: boolean;
  drawing: ReactNode;
  title: string;
  message: string;
  /** Its buttons: nothing else closes it. */
  children: ReactNode;
};

/** A pop-up about biometric login. */
export const BiometryAlert = ({ visible, drawing, title, message, children }: Props) => (
  <Layer visible={visible}>
    <Card>
      <View style={styles.drawing}>{drawing}</View>
      <TitledMessage title={title} message={message} isCentred />
      {children}
    </Card>
  </Layer>
);

const styles = StyleSheet.create({ drawing: { alignItems: 'center', marginBottom: scale(4) } });
