/*
 * Puts a title, sized by the window's height, into the shared button box. The box's
 * accessibilityLabel serves as its test identifier, and that of the title is derived from it.
 */
import { StyleSheet } from 'react-native';
import { scale, verticalScale, windowDimensions } from '../../core/theme/windowDimensions';
import { partIds } from '../partIds';
import { ButtonBox, type ButtonProps } from './ButtonBox';
import { ButtonTitle } from './ButtonTitle';

/** The wide button of confirmation pages and of some forms. */
export const Button = ({ title, titleColor, ...box }: ButtonProps) => (
  <ButtonBox {...box} style={styles.box}>
    <ButtonTitle
      title={title}
      color={titleColor}
      size={verticalScale(18)}
      testID={partIds(box.accessibilityLabel)('_title')}
    />
  </ButtonBox>
);

/**
 * Worked out once, when the module loads: a later change of the window's width does not reach it.
 */
const styles = StyleSheet.create({
  box: {
    width: windowDimensions.width * 0.9,
    borderWidth: scale(1),
    borderRadius: scale(16),
    paddingVertical: verticalScale(13),
    paddingHorizontal: scale(12),
  },
});
