/*
 * Shows the person a complementary claim is for, with portrait, name and band. A beneficiary
 * chosen in the correction takes precedence over the loaded values, and during editing a pencil on
 * the portrait opens the list to choose from.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { AmcSicknessFile } from '../../../core/server/records/complementaryClaims';
import { scale } from '../../../core/theme/windowDimensions';
import { sliceName } from '../../../ui/basics/shortNames';
import { BenifitPortrait } from '../../../ui/beneficiaries/BenifitPortrait';
import { Person } from '../kit/cards/Person';
import type { KnownPatient } from '../kit/page/useFolder';
import { EditPencil } from './edit/EditPencil';
import type { Correction } from './edit/useAmcEdit';

type Props = { file: AmcSicknessFile; patient: KnownPatient; correction: Correction };

/** Whom the claim is for: as loaded, or as chosen since. */
export function AmcPatient({ file, patient, correction }: Props) {
  const { beneficiary } = correction.edit;
  // The full name goes to the portrait of the loaded person; only the name shown beside it is
  // shortened, with a limit of 22.
  const name = beneficiary?.completName ?? file.sick ?? '';
  return (
    <Person
      portrait={
        <View>
          <BenifitPortrait
            benifit={beneficiary ?? { name, sex: patient.sex, type: file.rank }}
            photo={patient.photo}
          />
          {correction.isEditing && (
            <View style={styles.pencil}>
              <EditPencil
                name={translate('pec_missing_docs_benificiaire')}
                onPress={correction.openBenifitsList}
              />
            </View>
          )}
        </View>
      }
      name={sliceName(name, 22)}
      band={beneficiary?.type ?? file.rank}
    />
  );
}

/**
 * The negative offsets push the pencil slightly beyond the corner of the portrait. Using end
 * instead of right lets it change sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  pencil: { position: 'absolute', bottom: -scale(4), end: -scale(12) },
});
