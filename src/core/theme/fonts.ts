import { Platform, type TextStyle } from 'react-native';

/**
 * Android cuts a text off at its box unless it is told not to. Arabic letters reach out of a low line,
 * and without the mark on top a word is another one.
 */
const whole = Platform.select({ android: { overflow: 'visible' } as const, default: {} });

/**
 * The faces of the app's font, to spread into a style. It has no Arabic letters: the phone's own font
 * steps in for them, and knows how heavy to draw them only from the weight.
 */
export const font = {
  light: { fontFamily: 'Barlow-Light', fontWeight: '300', ...whole },
  regular: { fontFamily: 'Barlow-Regular', fontWeight: '400', ...whole },
  medium: { fontFamily: 'Barlow-Medium', fontWeight: '500', ...whole },
  semiBold: { fontFamily: 'Barlow-SemiBold', fontWeight: '600', ...whole },
  bold: { fontFamily: 'Barlow-Bold', fontWeight: '700', ...whole },
  extraBold: { fontFamily: 'Barlow-ExtraBold', fontWeight: '800', ...whole },
} as const satisfies Record<string, TextStyle>;
