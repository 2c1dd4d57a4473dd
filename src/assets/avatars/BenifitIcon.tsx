/*
 * Finds the drawing for a reference and fits it into the asked size, or shows the family when
 * there is none.
 */
import Svg, { G } from 'react-native-svg';
import { AvatarShapes } from './AvatarShapes';
import { adherantPrincipalFemale } from './adherantPrincipalFemale';
import { adherantPrincipalFemale1 } from './adherantPrincipalFemale1';
import { adherantPrincipalFemale2 } from './adherantPrincipalFemale2';
import { adherantPrincipalFemale3 } from './adherantPrincipalFemale3';
import { adherantPrincipalMale } from './adherantPrincipalMale';
import { doctor } from './doctor';
import { enfantFemale1 } from './enfantFemale1';
import { enfantFemale2 } from './enfantFemale2';
import { enfantMale1 } from './enfantMale1';
import { enfantMale2 } from './enfantMale2';
import { enfantMale3 } from './enfantMale3';
import { FamilyGroup } from './FamilyGroup';

/**
 * The names of the imports are the keys, so renaming one changes which reference is understood. A
 * `Map` finds its own entries and no inherited names.
 */
const drawings = new Map(
  Object.entries({
    adherantPrincipalMale,
    adherantPrincipalFemale,
    adherantPrincipalFemale1,
    adherantPrincipalFemale2,
    adherantPrincipalFemale3,
    enfantFemale1,
    enfantFemale2,
    enfantMale1,
    enfantMale2,
    enfantMale3,
    doctor,
  }),
);

type Props = {
  /** An avatar reference; any other text, or none, shows the family. */
  reference?: string | null;
  /**
   * Other proportions do not stretch a drawing: the doctor, 36 by 44, is about 33 wide in a box of
   * 40 by 40, and centred.
   */
  width: number;
  height: number;
};

/** The avatar of a beneficiary or a doctor. */
export function BenifitIcon({ reference, width, height }: Props) {
  const drawing = drawings.get(reference ?? '');
  if (!drawing) {
    return <FamilyGroup width={width} height={height} />;
  }
  // Puts x = 0 in the middle of the box and makes 100 units its height. For the doctor that is a
  // move of 18 and a scale of 0.44, so x = -40 lands at 0.4.
  const [boxWidth, boxHeight] = drawing.size;
  return (
    <Svg aria-hidden width={width} height={height} viewBox={`0 0 ${boxWidth} ${boxHeight}`}>
      <G transform={`translate(${boxWidth / 2} 0) scale(${boxHeight / 100})`}>
        <AvatarShapes drawing={drawing} />
      </G>
    </Svg>
  );
}
