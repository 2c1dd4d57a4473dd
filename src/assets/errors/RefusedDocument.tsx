/*
 * Draws a written page with a folded corner, marked with a cross.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Badge } from './Badge';

/** A document that was not accepted. */
export function RefusedDocument(props: SvgProps) {
  // The page's outline is cut from 29 3 to 44 18, and the fold starts and ends at those same
  // points; move them together or a gap appears.
  return (
    <Svg aria-hidden width={50} height={70} viewBox="0 0 50 70" {...props}>
      <Path
        d="M9 3H29L44 18V60A6 6 0 0 1 38 66H9A6 6 0 0 1 3 60V9A6 6 0 0 1 9 3Z"
        fill={color.onahau}
      />
      <Path d="M29 3L44 18H34A5 5 0 0 1 29 13Z" fill={color.danube} />
      <Path
        d="M12 16H20M12 28H34M12 37H34M12 46H23"
        stroke={color.danube}
        strokeWidth={3.4}
        strokeLinecap="round"
      />
      <Badge x={39} y={56} sign="cross" />
    </Svg>
  );
}
