import { StyleSheet, Text } from 'react-native';

type Props = { title?: string; color?: string; size: number; accessibilityLabel?: string };

export const ButtonTitle = ({ title, color, size, accessibilityLabel }: Props) => (
  <Text style={[styles.title, { color, fontSize: size }]} accessibilityLabel={accessibilityLabel}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontFamily: 'Barlow-Bold', textAlign: 'center' },
});
