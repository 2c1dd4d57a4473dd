import type { TextStyle } from 'react-native';
import { color } from './color';
import { font } from './fonts';
import { scale } from './windowDimensions';

/** The texts that screens have in common, to spread into a style. Others say what is their own. */
export const text = {
  pageTitle: { ...font.bold, fontSize: scale(20), color: color.mineShaft },
  title: { ...font.bold, fontSize: scale(18), color: color.mineShaft },
  cardTitle: { ...font.bold, fontSize: scale(17), color: color.mineShaft },
  heading: { ...font.bold, fontSize: scale(16), color: color.mineShaft },
  subheading: { ...font.bold, fontSize: scale(15), color: color.mineShaft },
  entry: { ...font.semiBold, fontSize: scale(15), color: color.mineShaft },
  label: { ...font.medium, fontSize: scale(15), color: color.greyishBrown },
  detail: { ...font.medium, fontSize: scale(14), color: color.greyishBrown },
  note: { ...font.medium, fontSize: scale(13), color: color.greyishBrown },
  remark: { ...font.medium, fontSize: scale(12), color: color.greyishBrown },
  caption: { ...font.medium, fontSize: scale(12), color: color.grey },
  paragraph: { ...font.regular, fontSize: scale(15), color: color.greyishBrown },
  smallParagraph: { ...font.regular, fontSize: scale(14), color: color.greyishBrown },
  softParagraph: { ...font.regular, fontSize: scale(15), color: color.emperor },
  smallSoftParagraph: { ...font.regular, fontSize: scale(14), color: color.emperor },
  onColor: { ...font.medium, fontSize: scale(14), color: color.white },
} as const satisfies Record<string, TextStyle>;

/**
 * How many times their size letters may get, whatever the phone's owner has chosen, where larger ones
 * would break a word or be cut off.
 */
export const largestLetters = 1.2;

/** For what cuts its texts off at the edges: Arabic letters reach below their line. */
export const footRoom: TextStyle = { paddingBottom: 4, marginBottom: -4 };
