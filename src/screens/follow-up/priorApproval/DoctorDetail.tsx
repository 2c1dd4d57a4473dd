/*
 * Shows whom to visit and how to reach that doctor, in place of the benefit card when the request
 * calls for an office visit. All it tells about the doctor comes from the last correspondence of
 * the request, and the titles and the appointment text are translations.
 */
import { translate } from '../../../core/i18n/translate';
import type { PecDetail } from '../../../core/server/records/pec';
import { nullableText } from '../../../ui/basics/nullableText';
import { Appointment } from '../kit/cards/Appointment';
import { CallButton } from '../kit/cards/CallButton';
import { DoctorPortrait } from '../kit/cards/DoctorPortrait';
import { FolderCard } from '../kit/cards/FolderCard';
import { Person } from '../kit/cards/Person';
import { Place } from '../kit/cards/Place';
import { Rule } from '../kit/cards/Rule';
import { SectionTitle } from '../kit/cards/SectionTitle';
import { Value, ValueRow } from '../kit/cards/ValueRow';

/** The insurer's medical adviser whom the member has to visit. */
export const DoctorDetail = ({ data }: { data: PecDetail }) => {
  // With no correspondence the empty object leaves the four fields undefined, where destructuring
  // null or undefined would throw. The address, city and phone pass through `nullableText` before
  // they are shown, while the call button gets the phone number as it came.
  const { medecin, adresseMedecin, villeMedecin, telephoneMedecin } = data.lastCorrespondence ?? {};
  return (
    <FolderCard>
      <SectionTitle text={translate('pec_detail_applicant_title')} />
      <Person
        portrait={<DoctorPortrait />}
        label={translate('pec_detail_doctor_key')}
        name={medecin}
      />
      <ValueRow>
        <Value title={translate('pec_detail_applicant_address')}>
          {nullableText(adresseMedecin)}
        </Value>
        <Value title={translate('pec_detail_city_key')} isNarrow>
          <Place name={nullableText(villeMedecin)} />
        </Value>
      </ValueRow>
      <Value title={translate('pec_detail_applicant_phone')}>
        {nullableText(telephoneMedecin)}
      </Value>
      <Rule />
      <Appointment title="pec_detail_appointment_text" text="pec_detail_appointment_description" />
      <CallButton phone={telephoneMedecin} />
    </FolderCard>
  );
};
