import { type KeyboardTypeOptions, StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { TextEntry } from '../parts/TextEntry';

export type TextAreaProps = {
  value: string | null;
  onChange: (text: string) => void;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
};

export const TextArea = ({ value, onChange, placeholder, keyboardType }: TextAreaProps) => (
  <TextEntry
    multiline
    value={value}
    onChange={onChange}
    placeholder={placeholder}
    placeholderColor={color.alto}
    keyboardType={keyboardType}
    style={styles.area}
  />
);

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
