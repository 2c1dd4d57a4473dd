/*
 * Prints sample lines in Barlow, first naming each face as its own family, then asking for the one
 * family `Barlow` by weight, which lets the two ways be compared by eye.
 */
import { Text } from 'react-native';

const faces = ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold'];
/**
 * `as const` keeps the literal types that `fontWeight` accepts.
 */
const weights = ['400', '500', '600', '700', '800', 'bold'] as const;

export default function Fonts() {
  return (
    <>
      {faces.map((face) => (
        <Text key={face} style={{ fontFamily: `Barlow-${face}`, fontSize: 20 }}>
          Barlow-{face} : Remboursement 1 234,50 DH
        </Text>
      ))}
      {weights.map((fontWeight) => (
        <Text key={fontWeight} style={{ fontFamily: 'Barlow', fontWeight, fontSize: 20 }}>
          Barlow {fontWeight} : Remboursement · التعويض
        </Text>
      ))}
    </>
  );
}
