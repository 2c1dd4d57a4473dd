import { useId } from 'react';
import Svg, { Circle, ClipPath, Defs, G, type SvgProps } from 'react-native-svg';
import { AvatarShapes } from './AvatarShapes';
import { adherantPrincipalFemale } from './adherantPrincipalFemale';
import { adherantPrincipalMale } from './adherantPrincipalMale';
import { enfantMale1 } from './enfantMale1';

/** Mother, son and father: all beneficiaries of a contract. */
export function FamilyGroup(props: SvgProps) {
  const id = useId();
  return (
    <Svg width={49} height={49} viewBox="0 0 49 49" {...props}>
      <Defs>
        <ClipPath id={`${id}start`}>
          <Circle cx={6.7191} cy={28.7191} r={17.7191} />
        </ClipPath>
        <ClipPath id={`${id}middle`}>
          <Circle cx={24.5} cy={24.5} r={24.5} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id}start)`}>
        <G transform="translate(8.5 13) scale(0.33)">
          <AvatarShapes drawing={adherantPrincipalFemale} />
        </G>
      </G>
      <G transform="translate(40.5 17) scale(0.3)">
        <AvatarShapes drawing={enfantMale1} />
      </G>
      <G clipPath={`url(#${id}middle)`}>
        <G transform="translate(24.5 8) scale(0.46)">
          <AvatarShapes drawing={adherantPrincipalMale} />
        </G>
      </G>
    </Svg>
  );
}
