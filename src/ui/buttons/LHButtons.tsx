/*
 * Lines up an icon, a thin upright bar and a title inside the shared button box. The caller's
 * colours and action go through to the box, while the title's test identifier derives from the
 * box's accessibilityLabel.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scale } from '../../core/theme/windowDimensions';
import { Divider } from '../basics/Divider';
import { partIds } from '../partIds';
import { ButtonBox, type ButtonProps } from './ButtonBox';
import { ButtonTitle } from './ButtonTitle';

type Props = ButtonProps & { icon?: ReactNode; dividerColor?: string };

/** A button with a drawing, a short bar and its title. */
export const LHButtons = ({ icon, dividerColor, title, titleColor, ...box }: Props) => (
  <ButtonBox {...box} style={styles.box}>
    {icon}
    <Divider width={scale(1)} height={scale(17)} color={dividerColor} />
    <View style={styles.rest}>
      <ButtonTitle
        title={title}
        color={titleColor}
        size={scale(15)}
        testID={partIds(box.accessibilityLabel)('_button_text')}
      />
    </View>
  </ButtonBox>
);

/**
 * The title's part takes the width that icon and bar leave, so the title is centred in that rest,
 * not in the whole button.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    borderWidth: scale(1),
    borderRadius: scale(16),
    padding: scale(12),
  },
  rest: { flex: 1 },
});
