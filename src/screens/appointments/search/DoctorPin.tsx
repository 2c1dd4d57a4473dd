import { ProviderPin } from '../../../assets/finders/ProviderPin';
import { SelectedPin } from '../../../assets/finders/SelectedPin';
import { scale } from '../../../core/theme/windowDimensions';

/** A doctor on the map. */
export const DoctorPin = ({ isSelected }: { isSelected: boolean }) =>
  isSelected ? (
    <SelectedPin width={scale(34)} height={scale(50)} />
  ) : (
    <ProviderPin width={scale(24)} height={scale(30)} />
  );
