import { Barlow_300Light } from '@expo-google-fonts/barlow/300Light';
import { Barlow_400Regular } from '@expo-google-fonts/barlow/400Regular';
import { Barlow_500Medium } from '@expo-google-fonts/barlow/500Medium';
import { Barlow_600SemiBold } from '@expo-google-fonts/barlow/600SemiBold';
import { Barlow_700Bold } from '@expo-google-fonts/barlow/700Bold';
import { Barlow_800ExtraBold } from '@expo-google-fonts/barlow/800ExtraBold';

const anyWeight = '100 900';

/** Metro gives a browser the address of a font file, whatever the package's types say. */
const faces: [family: string, weight: string, file: unknown][] = [
  ['Barlow', '400', Barlow_400Regular],
  ['Barlow', '500', Barlow_500Medium],
  ['Barlow', '600', Barlow_600SemiBold],
  ['Barlow', '700', Barlow_700Bold],
  ['Barlow', '800', Barlow_800ExtraBold],
  ['Barlow-Light', anyWeight, Barlow_300Light],
  ['Barlow-Regular', anyWeight, Barlow_400Regular],
  ['Barlow-Medium', anyWeight, Barlow_500Medium],
  ['Barlow-SemiBold', anyWeight, Barlow_600SemiBold],
  ['Barlow-Bold', anyWeight, Barlow_700Bold],
  ['Barlow-ExtraBold', anyWeight, Barlow_800ExtraBold],
];

/**
 * Makes the faces known. The browser fetches one when a text first uses it, and the rest once the
 * page stands: later texts must not change their face before the reader's eyes.
 */
export function provideFonts(): void {
  for (const [family, weight, file] of faces) {
    document.fonts.add(new FontFace(family, `url("${file}")`, { weight, display: 'swap' }));
  }
  addEventListener('load', () => {
    for (const face of document.fonts) face.load().catch(() => undefined);
  });
}
