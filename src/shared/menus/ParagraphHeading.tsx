import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { menuMargin } from './menuMargin';

/** The title of a section of a side menu. */
export const ParagraphHeading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: {
    marginTop: scale(18),
    marginHorizontal: menuMargin,
    paddingBottom: scale(6),
    borderBottomWidth: 1,
    borderBottomColor: color.lightSilver,
  },
  title: {
    ...font.medium,
    fontSize: scale(15),
    fontVariant: ['small-caps'],
    letterSpacing: 0.4,
    color: color.grey,
  },
});
