import { G, type SvgProps } from 'react-native-svg';
import { Cover } from '../../backgrounds/Cover';

/**
 * The picture of a product. What matters stands between 0 and 320; a card that leaves it little height
 * shows more of the sides, which reach 65 units further.
 */
export const Scene = ({ children, ...props }: SvgProps & { ground: string }) => (
  <Cover size={[450, 220]} {...props}>
    <G transform="translate(65 0)">{children}</G>
  </Cover>
);
