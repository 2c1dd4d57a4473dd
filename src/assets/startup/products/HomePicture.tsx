/*
 * Stacks sky, hill, palm, house, lawn and plants in that order inside the shared scene, each layer
 * covering the foot or edge of the one before.
 */
import { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';
import { Plant } from '../../shapes/Plant';
import { Scene } from './Scene';

/**
 * The light tone is for the low wing, the darker one for the tower beside it.
 */
const wall = { light: '#F7D9C4', shade: '#E9BFA2' };

/**
 * `x` and `y` mark the foot of the trunk; the crown sits 88 units above it.
 */
function Palm({ x, y }: { x: number; y: number }) {
  // Each leaf is drawn upright from 0, 0, then turned about that point and moved to the crown.
  // Leaves turned to the right are the darker ones. The turn serves as the key, so no angle may
  // appear twice.
  return (
    <>
      <Path
        d={`M${x} ${y}C${x + 6} ${y - 40} ${x + 4} ${y - 66} ${x} ${y - 88}`}
        fill="none"
        stroke={color.goldSand}
        strokeWidth={9}
        strokeLinecap="round"
      />
      {[-64, -22, 22, 64, 110, -110].map((turn) => (
        <Path
          key={turn}
          d="M0 0C-12 -16 -10 -38 0 -50C10 -38 12 -16 0 0Z"
          fill={turn > 0 ? color.forestGreen : color.darkPastelGreen}
          transform={`translate(${x} ${y - 88}) rotate(${turn})`}
        />
      ))}
    </>
  );
}

/** A house with its garden. */
export function HomePicture(props: SvgProps) {
  // The palm comes before the house, whose tower hides part of its left leaves. The lawn comes
  // after it and covers the lower edge of walls and door at 190. The upper and lower windows are
  // the same shape 54 units apart, each with a sill over its bottom edge.
  return (
    <Scene ground={color.onahau} {...props}>
      <Circle cx={70} cy={52} r={22} fill={color.peach} />
      <Path
        d="M-65 168C-40 166 -22 162 0 150C70 112 140 122 200 142S290 146 320 128C342 115 362 112 385 114V220H-65Z"
        fill={color.deYork}
      />
      <Palm x={262} y={184} />
      <Rect x={84} y={86} width={96} height={104} fill={wall.light} />
      <Rect x={160} y={56} width={72} height={134} fill={wall.shade} />
      <Rect x={76} y={78} width={92} height={12} rx={6} fill={color.elfGreen} />
      <Rect x={152} y={46} width={88} height={14} rx={7} fill={color.forestGreen} />
      <Path d="M104 190V140A18 18 0 0 1 140 140V190Z" fill={color.catalinaBlue} />
      <Circle cx={132} cy={164} r={3} fill={color.mango} />
      <Path d="M182 108V88A14 14 0 0 1 210 88V108Z" fill={color.danube} />
      <Path d="M182 162V142A14 14 0 0 1 210 142V162Z" fill={color.danube} />
      <Rect x={177} y={106} width={38} height={6} rx={3} fill={color.white} />
      <Rect x={177} y={160} width={38} height={6} rx={3} fill={color.white} />
      <Path
        d="M-65 194C-44 192 -22 189 0 186C80 176 220 178 320 188L385 194V220H-65Z"
        fill={color.darkPastelGreen}
      />
      <Path d="M102 186H142L156 220H84Z" fill={color.cookie} />
      <Plant x={62} y={194} />
      <Plant x={216} y={194} size={0.8} />
    </Scene>
  );
}
