import type { TextStyle } from 'react-native';

/**
 * The faces of the app's font, to spread into a style. It has no Arabic letters: the phone's own font
 * steps in for them, and knows how heavy to draw them only from the weight.
 */
export const font = {
  light: { fontFamily: 'Barlow-Light', fontWeight: '300' },
  regular: { fontFamily: 'Barlow-Regular', fontWeight: '400' },
  medium: { fontFamily: 'Barlow-Medium', fontWeight: '500' },
  semiBold: { fontFamily: 'Barlow-SemiBold', fontWeight: '600' },
  bold: { fontFamily: 'Barlow-Bold', fontWeight: '700' },
  extraBold: { fontFamily: 'Barlow-ExtraBold', fontWeight: '800' },
} as const satisfies Record<string, TextStyle>;
