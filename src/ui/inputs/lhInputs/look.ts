import { StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';

export const fieldHeight = scale(44);

/** What the kinds of `LHInputs` look like. */
export const look = StyleSheet.create({
  label: {
    marginBottom: scale(9),
    ...text.note,
  },
  field: {
    height: fieldHeight,
    paddingHorizontal: scale(16),
    // Always there, so that the text stays in its place when the border takes on a colour.
    borderWidth: 1,
    borderColor: color.transparent,
    borderRadius: scale(13),
    backgroundColor: color.wildSand,
  },
  text: {
    ...font.semiBold,
    fontSize: scale(17),
    color: color.woodSmoke,
  },
  error: { marginTop: scale(6), fontSize: scale(11) },
});

/** The mark of a required field. */
export const tags = { star: { color: color.flushOrange } };

/** The border of a field that shows whether it is filled. */
export function borderOf(inputError?: string | null, isFilledWell?: boolean) {
  if (inputError) return { borderColor: color.red };
  return isFilledWell ? { borderColor: color.forestGreen } : null;
}

/** The border of the fields that show an error in a softer red. */
export const softErrorBorder = { borderColor: color.carnation };
