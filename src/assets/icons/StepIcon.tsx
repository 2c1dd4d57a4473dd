import Svg, { Rect } from 'react-native-svg';
import { color } from '../../core/theme/color';

type Props = { step: number; total: number; width?: number; height?: number };

/** How long the bar and its pale tip are when this part of the steps is reached. */
const lengths = new Map([
  [1 / 3, { bar: 73, tip: 83 }],
  [1 / 2, { bar: 100, tip: 110 }],
  [2 / 3, { bar: 133, tip: 151 }],
]);

function Bar({ x = 0, width, fill }: { x?: number; width: number; fill: string }) {
  return <Rect x={x} width={width} height={8} rx={4} fill={fill} />;
}

/** How far a short journey has come. */
export function StepIcon({ step, total, width = 200, height = 9 }: Props) {
  const part = step / total;
  const length = lengths.get(part);
  return (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 198 8">
      {length && (
        <>
          <Bar x={8} width={190} fill={color.white} />
          <Bar width={length.tip} fill={color.peach} />
          <Bar width={length.bar} fill={color.buttercup} />
        </>
      )}
      {part === 1 && <Bar width={198} fill={color.buttercup} />}
    </Svg>
  );
}
