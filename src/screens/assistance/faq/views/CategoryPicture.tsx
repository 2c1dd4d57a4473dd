import { Image, StyleSheet, View } from 'react-native';
import { scale } from '../../../../core/theme/windowDimensions';

/** Of a theme; a theme without one keeps its place free. */
export const CategoryPicture = ({ icon }: { icon?: string }) =>
  icon ? (
    <Image source={{ uri: icon }} resizeMode="contain" style={styles.picture} />
  ) : (
    <View style={styles.picture} />
  );

const styles = StyleSheet.create({ picture: { width: scale(22), height: scale(22) } });
