/*
 * Places three avatars on a grid of 49 by 49, each moved and scaled from the grid they share. The
 * father is painted last, in front of the others.
 */
import { useId } from 'react';
import Svg, { Circle, ClipPath, Defs, G, type SvgProps } from 'react-native-svg';
import { AvatarShapes } from './AvatarShapes';
import { adherantPrincipalFemale } from './adherantPrincipalFemale';
import { adherantPrincipalMale } from './adherantPrincipalMale';
import { enfantMale1 } from './enfantMale1';

/** Mother, son and father: all beneficiaries of a contract. */
export function FamilyGroup(props: SvgProps) {
  // Ids are shared by a whole web page, so a second family needs other ones for its clips.
  const id = useId();
  // Each clip is on the outer group, so its circle is measured in the picture's units, before the
  // avatar's own scale.
  return (
    <Svg aria-hidden width={49} height={49} viewBox="0 0 49 49" {...props}>
      <Defs>
        <ClipPath id={`${id}start`}>
          <Circle cx={6.7191} cy={28.7191} r={17.7191} />
        </ClipPath>
        <ClipPath id={`${id}middle`}>
          <Circle cx={24.5} cy={24.5} r={24.5} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id}start)`}>
        <G transform="translate(6.8 13) scale(0.34)">
          <AvatarShapes drawing={adherantPrincipalFemale} />
        </G>
      </G>
      <G transform="translate(42.4 18) scale(0.32)">
        <AvatarShapes drawing={enfantMale1} />
      </G>
      <G clipPath={`url(#${id}middle)`}>
        <G transform="translate(24.5 2.2) scale(0.47)">
          <AvatarShapes drawing={adherantPrincipalMale} />
        </G>
      </G>
    </Svg>
  );
}
