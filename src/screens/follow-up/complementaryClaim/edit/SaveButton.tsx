import { MainButton } from '../../cards/MainButton';
import type { Correction } from './useAmcEdit';

/** Ends a correction, on either tab. Grey until there is something that can be saved. */
export const SaveButton = ({ correction }: { correction: Correction }) =>
  correction.isEditing && (
    <MainButton title="save" onPress={correction.canSave ? correction.updateAmc : undefined} />
  );
