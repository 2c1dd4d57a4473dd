import { Path } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A small pin, 16 by 23. */
export const PinShape = () => (
  <Path
    d="M8 0.6A7.4 7.4 0 0 1 15.4 8C15.4 13.6 8 22.4 8 22.4S0.6 13.6 0.6 8A7.4 7.4 0 0 1 8 0.6Z"
    fill={color.forestGreen}
    stroke={color.white}
    strokeWidth={1.1}
  />
);
