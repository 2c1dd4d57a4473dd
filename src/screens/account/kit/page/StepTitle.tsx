import { createContext, type Ref, use } from 'react';
import { type HostInstance, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { StyledText } from '../../../../ui/styledText/StyledText';

/** Where keyboard and screen reader go on when the page has changed its step. */
export const StepTitleRef = createContext<Ref<HostInstance>>(null);

type Props = {
  /** May hold inline tags. */
  text: string;
  tagStyles?: Record<string, StyleProp<TextStyle>>;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** The title of a step: large and green. */
export const StepTitle = ({ style, ...text }: Props) => (
  <StyledText ref={use(StepTitleRef)} role="heading" style={[styles.title, style]} {...text} />
);

const styles = StyleSheet.create({
  title: {
    ...font.bold,
    fontSize: scale(26),
    lineHeight: scale(33),
    color: color.forestGreen,
  },
});
