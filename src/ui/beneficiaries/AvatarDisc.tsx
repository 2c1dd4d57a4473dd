import { StyleSheet, View } from 'react-native';
import { BenifitIcon } from '../../assets/avatars/BenifitIcon';
import { scale } from '../../core/theme/windowDimensions';
import type { AvatarReference } from './benifitsInfo';

type Props = {
  /** None: the whole family. */
  reference?: AvatarReference;
  ground: string;
  size: number;
  drawingSize?: number;
};

/** An avatar drawing that stands on the edge of its coloured disc. */
export const AvatarDisc = ({ reference, ground, size, drawingSize = scale(40) }: Props) => (
  <View
    style={[
      styles.disc,
      { width: size, height: size, borderRadius: size / 2, backgroundColor: ground },
    ]}
  >
    <BenifitIcon reference={reference} width={drawingSize} height={drawingSize} />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
});
