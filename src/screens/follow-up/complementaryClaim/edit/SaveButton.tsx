import { translate } from '../../../../core/i18n/translate';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import type { Correction } from './useAmcEdit';

/** Ends a correction, on either tab. Grey until there is something that can be saved. */
export const SaveButton = ({ correction }: { correction: Correction }) =>
  correction.isEditing && (
    <GreenButton
      title={translate('save')}
      onPress={correction.canSave ? correction.updateAmc : undefined}
    />
  );
