/*
 * Draws a phone with a list of three steps, two done and one open, next to a woman who points at
 * it and two piles of coins. The piles are built by a helper from a foot position and a count;
 * everything else is placed by hand in picture coordinates.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { DoneMark } from '../shapes/DoneMark';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Line } from '../shapes/Line';
import { Plant } from '../shapes/Plant';

const coinShade = '#E0931A';

/**
 * Each coin is 9 high and drawn upwards from its foot. The lighter top is 6 high and leaves 3 of
 * the shade showing below.
 */
function Coins({ x, y, count }: { x: number; y: number; count: number }) {
  // Feet go from the bottom up: y 378 with count 5 gives 378, 369, 360, 351 and 342, so the coins
  // touch. A count of 0 draws nothing.
  const feet = Array.from({ length: count }, (_, below) => y - below * 9);
  return feet.map((foot) => (
    <G key={foot} transform={`translate(${x} ${foot})`}>
      <Rect x={-19} y={-9} width={38} height={9} rx={4.5} fill={coinShade} />
      <Rect x={-19} y={-9} width={38} height={6} rx={3} fill={color.mango} />
    </G>
  ));
}

/** A member follows the steps of a repayment on a phone. */
export function RepaymentsDrawing(props: SvgProps) {
  // The heights 130, 186 and 242 are written in the connecting line, the marks and the list of
  // texts, so they must change together. The line comes before the marks, which cover it. The
  // header repeats the screen's corner radius of 17, or it would stick out at the top.
  return (
    <Svg aria-hidden width={320} height={400} viewBox="0 0 320 400" {...props}>
      <Circle cx={160} cy={196} r={146} fill={color.lightGreen} />
      <Rect x={126} y={28} width={160} height={350} rx={24} fill={color.catalinaBlue} />
      <Rect x={134} y={36} width={144} height={340} rx={17} fill={color.white} />
      <Path
        d="M134 53A17 17 0 0 1 151 36H261A17 17 0 0 1 278 53V98H134Z"
        fill={color.forestGreen}
      />
      <Line x={150} y={57} width={56} fill={color.white} />
      <Line x={150} y={74} width={82} fill={color.deYork} />
      <Path d="M162 130V242" stroke={color.deYork} strokeWidth={4} />
      <DoneMark x={162} y={130} />
      <DoneMark x={162} y={186} />
      <Circle
        cx={162}
        cy={242}
        r={9.5}
        fill={color.white}
        stroke={color.buttercup}
        strokeWidth={5}
      />
      {[130, 186, 242].map((y) => (
        <G key={y}>
          <Line x={186} y={y - 10} width={74} fill={color.silver} />
          <Line x={186} y={y + 4} width={48} />
        </G>
      ))}
      <Rect x={186} y={284} width={76} height={24} rx={12} fill={color.darkPastelGreen} />
      <G transform="translate(280 70)">
        <Circle r={30} fill={color.white} />
        <Circle r={25} fill={color.cookie} />
        <Path d="M-13 8C-9 4 -10 -12 0 -12S9 4 13 8Z" fill={color.buttercup} />
        <Circle cy={11} r={4} fill={color.buttercup} />
        <Circle cx={19} cy={-19} r={8} fill={color.carnation} />
      </G>
      <Path d="M38 384C32 304 44 264 84 264S136 304 130 384Z" fill={color.buttercup} />
      <Path
        d="M118 296L140 326L150 280"
        fill="none"
        stroke={color.mango}
        strokeWidth={20}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M151 266L156 256" stroke={color.rajah} strokeWidth={6} strokeLinecap="round" />
      <Circle cx={151} cy={268} r={9} fill={color.rajah} />
      <Head x={84} y={218} size={1.05} hair="scarf" scarf={color.kashmirBlue} />
      <Ground x={160} y={376} width={300} />
      <Coins x={236} y={378} count={5} />
      <Coins x={278} y={380} count={3} />
      <Plant x={38} y={378} />
    </Svg>
  );
}
