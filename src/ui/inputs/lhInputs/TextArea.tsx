/*
 * Draws a bordered text field for several lines. Unlike the other kinds of LHInputs it is not
 * wrapped in Labelled, so it shows neither a label nor an error.
 */
import { type KeyboardTypeOptions, StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { TextEntry } from '../parts/TextEntry';

export type TextAreaProps = {
  value: string | null;
  onChange: (text: string) => void;
  placeholder?: string;
  /** What a screen reader calls it; without one, its placeholder. */
  label?: string;
  keyboardType?: KeyboardTypeOptions;
};

/**
 * The label is taken out of the props because it is only passed on as the spoken name.
 */
export const TextArea = ({ label, ...props }: TextAreaProps) => (
  <TextEntry
    multiline
    value={props.value}
    onChange={props.onChange}
    placeholder={props.placeholder}
    placeholderColor={color.alto}
    accessibilityLabel={label}
    keyboardType={props.keyboardType}
    style={styles.area}
  />
);

/**
 * The height is fixed, so the area does not grow with its text. Android would centre the text
 * vertically without `textAlignVertical`.
 */
const styles = StyleSheet.create({
  area: {
    height: scale(64.9),
    paddingHorizontal: scale(10),
    paddingVertical: scale(10),
    borderWidth: 1,
    borderColor: color.wildSand,
    borderRadius: scale(8),
    ...font.semiBold,
    fontSize: scale(13.2),
    color: color.greyishBrown,
    textAlignVertical: 'top',
  },
});
