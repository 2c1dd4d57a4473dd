import type { Beneficiary } from '../../core/server/records/member';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { BenifitAvatar } from './BenifitAvatar';
import { type AvatarReference, benifitsInfo } from './benifitsInfo';
import { getBeneficiaryIconName } from './getBeneficiaryIconName';

type Props = {
  /** A record, or what is known of somebody whom a folder names. */
  benifit: {
    name: string;
    sex?: Beneficiary['sex'];
    type?: Beneficiary['type'];
    image?: AvatarReference;
  };
  /** The member's photo: nobody else is shown with it. */
  photo?: string | null;
  size?: number;
};

/** The one beneficiary whom a page or a sheet is about. */
export function BenifitPortrait({ benifit, photo, size = scale(50) }: Props) {
  const { name, sex, type, image = getBeneficiaryIconName(sex, type) } = benifit;
  return (
    <BenifitAvatar
      benifit={{ name, sex, image }}
      photo={type === benifitsInfo.principalBenifit ? photo : null}
      size={size}
      ground={sex === benifitsInfo.femaleSexe ? color.cornflowerLilac : color.silver}
      drawingSize={size * 0.8}
      slicedNameFS={size * 0.7}
    />
  );
}
