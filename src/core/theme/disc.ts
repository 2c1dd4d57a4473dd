import type { ColorValue } from 'react-native';
import { scale } from './windowDimensions';

/** A round ground with its content in the middle. Its size is whole, else phones draw it askew. */
export function disc(size: number, backgroundColor: ColorValue) {
  const whole = Math.round(scale(size));
  return {
    width: whole,
    height: whole,
    borderRadius: whole / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor,
  } as const;
}
