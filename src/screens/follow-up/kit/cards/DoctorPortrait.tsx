import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { AvatarDisc } from '../../../../ui/beneficiaries/AvatarDisc';
import { benifitsInfo } from '../../../../ui/beneficiaries/benifitsInfo';

/** Stands for the insurer's medical adviser. */
export const DoctorPortrait = () => (
  <AvatarDisc reference={benifitsInfo.doctor} ground={color.lightGreen} size={scale(52)} />
);
