import Svg, { type SvgProps } from 'react-native-svg';
import { MarkShapes } from '../brand/MarkShapes';

/** The app's mark without its name. */
export const MarkIcon = (props: SvgProps) => (
  <Svg aria-hidden width={50} height={50} viewBox="0 0 100 100" {...props}>
    <MarkShapes />
  </Svg>
);
