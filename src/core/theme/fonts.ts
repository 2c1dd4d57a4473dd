import { Platform, type TextStyle } from 'react-native';

/**
 * Android cuts a text off at its box unless it is told not to. Arabic letters reach out of a low line,
 * and without the mark on top a word is another one. It also keeps room above and below each text for
 * the highest letters of the font, which no text here has.
 */
const asElsewhere = Platform.select({
  android: { overflow: 'visible', includeFontPadding: false } as const,
  default: {},
});

/**
 * The faces of the app's font, to spread into a style. It has no Arabic letters: the phone's own font
 * steps in for them, and knows how heavy to draw them only from the weight.
 */
export const font = {
  light: { fontFamily: 'Barlow-Light', fontWeight: '300', ...asElsewhere },
  regular: { fontFamily: 'Barlow-Regular', fontWeight: '400', ...asElsewhere },
  medium: { fontFamily: 'Barlow-Medium', fontWeight: '500', ...asElsewhere },
  semiBold: { fontFamily: 'Barlow-SemiBold', fontWeight: '600', ...asElsewhere },
  bold: { fontFamily: 'Barlow-Bold', fontWeight: '700', ...asElsewhere },
  extraBold: { fontFamily: 'Barlow-ExtraBold', fontWeight: '800', ...asElsewhere },
} as const satisfies Record<string, TextStyle>;
