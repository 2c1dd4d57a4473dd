/*
 * Lists the facts of a complementary claim in rows and adds the payment rows once it is
 * reimbursed. The consultation date and the engaged fees are read through the correction, so they
 * show what the member has changed; the other values come straight from the loaded file. During
 * editing those two get a pencil, which opens the input for that field.
 */
import { dirhamsOrDash } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { AmcSicknessFile } from '../../../core/server/records/complementaryClaims';
import { reimbursedMode, reimbursedModeOf } from '../../../core/tables/folders';
import { color } from '../../../core/theme/color';
import { DateBox } from '../../../ui/basics/DateBox';
import { sliceName } from '../../../ui/basics/shortNames';
import { Value, ValueRow } from '../kit/cards/ValueRow';
import { isReimbursed } from './amcRules';
import { fieldLabels } from './edit/AmcUpdateModalInput';
import { payloadOf, type TypedField, typedValues } from './edit/amcEdit';
import { EditPencil } from './edit/EditPencil';
import type { Correction } from './edit/useAmcEdit';

type Props = { file: AmcSicknessFile; correction: Correction };

/** What the claim is about; one that is paid says how, and a transfer where to. */
export function AmcFacts({ file, correction }: Props) {
  // As typed for as long as the member is at it, then like the other dates.
  const { consultationDate, engagedFees } = correction.isEditing
    ? typedValues(file, correction.edit)
    : payloadOf(file, correction.edit, []);
  // Gives false outside editing, which React renders as nothing. The label comes from fieldLabels,
  // the same source as the title beside it, so the pencil is named after the value it changes.
  const pencil = (field: TypedField) =>
    correction.isEditing && (
      <EditPencil
        name={translate(fieldLabels[field])}
        onPress={() => correction.showUpdateFormInput(field)}
      />
    );
  // The loose comparison covers both null and undefined: such a claim shows its nature under
  // another title, while a pathology that is an empty text still counts as one. The doctor's name
  // is shortened with a limit of 17, and a missing one is passed on as an empty text.
  return (
    <>
      <ValueRow>
        <Value title={translate('amc_repayment_list_third_element')} tint={color.forestGreen}>
          {file.declarationNumber}
        </Value>
        <Value title={translate('amc_repayment_list_second_element')} isNarrow>
          <DateBox date={file.receptionDate} />
        </Value>
      </ValueRow>
      <ValueRow>
        <Value title={translate('pec_detail_doctor_key')}>{sliceName(file.doctor ?? '', 17)}</Value>
        {pencil('consultationDate')}
        <Value title={translate(fieldLabels.consultationDate)} isNarrow>
          <DateBox date={consultationDate} />
        </Value>
      </ValueRow>
      <ValueRow>
        {file.pathology == null ? (
          <Value title={translate('create-amc-third-step-nature-amc-label')}>{file.nature}</Value>
        ) : (
          <Value title={translate('pec_detail_pathology_key')}>{file.pathology}</Value>
        )}
        {pencil('engagedFees')}
        <Value title={translate(fieldLabels.engagedFees)} isNarrow>
          {dirhamsOrDash(engagedFees)}
        </Value>
      </ValueRow>
      {isReimbursed(file) && <AmcAdditionalInfoForRemboursedStatut file={file} />}
    </>
  );
}

/**
 * Two different fields are at work: paymentMethod is the text shown, while paimentType decides
 * whether the rib row follows. A missing method or beneficiary is dropped before joining, so a
 * method alone has no trailing space. It takes only the file, since nothing here can be edited.
 */
const AmcAdditionalInfoForRemboursedStatut = ({ file }: Pick<Props, 'file'>) => (
  <>
    <ValueRow>
      <Value title={translate('dossier_detail_payment_method')}>
        {[file.paymentMethod, file.beneficiary].filter(Boolean).join(' ')}
      </Value>
      <Value title={translate('dossier_detail_reimbursed_mnt')} isNarrow>
        {dirhamsOrDash(file.countdown)}
      </Value>
    </ValueRow>
    {reimbursedModeOf(file.paimentType) === reimbursedMode.payment && (
      <ValueRow>
        <Value title={translate('dossier_detail_rib_valid')}>{file.rib}</Value>
      </ValueRow>
    )}
  </>
);
