/*
 * Lays out the patient and the requested care of a prior approval as one card of titled values.
 * The name and the rank come from the detail, the sex and the photo from the patient that the
 * caller passes in. Most texts go through nullableText and the amount through dirhamsOrDash, so
 * the treatment of absent values lies in those helpers; malade and rang are handed on untouched.
 * Rows pair a value with a narrow one, except the email, which has a row to itself.
 */
import { dirhamsOrDash } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { PecDetail } from '../../../core/server/records/pec';
import { DateBox } from '../../../ui/basics/DateBox';
import { nullableText } from '../../../ui/basics/nullableText';
import { FolderCard } from '../kit/cards/FolderCard';
import { Patient } from '../kit/cards/Patient';
import { Place } from '../kit/cards/Place';
import { SectionTitle } from '../kit/cards/SectionTitle';
import { Value, ValueRow } from '../kit/cards/ValueRow';
import type { KnownPatient } from '../kit/page/useFolder';

/**
 * The two parts must describe the same person: nothing here compares them, and a patient of
 * another folder would put the wrong photo beside the name.
 */
type Props = { data: PecDetail; patient: KnownPatient };

/** Who the care is for, and what was asked for. */
export const BenefitDetail = ({ data, patient }: Props) => (
  <FolderCard>
    <SectionTitle text={translate('pec_detail_benefit_title')} />
    <Patient
      benifit={{ name: data.malade, sex: patient.sex, type: data.rang }}
      photo={patient.photo}
      label={translate('pec_detail_beneficiary_name')}
      name={data.malade}
    />
    <ValueRow>
      <Value title={translate('pec_detail_provider_key')}>
        {nullableText(data.libelleTypePrestataire)}
      </Value>
      <Value title={translate('pec_detail_city_key')} isNarrow>
        <Place name={nullableText(data.ville)} />
      </Value>
    </ValueRow>
    <ValueRow>
      <Value title={translate('pec_detail_doctor_key')}>{nullableText(data.medecin)}</Value>
      <Value title={translate('pec_detail_demande_date_key')} isNarrow>
        <DateBox date={nullableText(data.dateDemande)} />
      </Value>
    </ValueRow>
    <ValueRow>
      <Value title={translate('pec_detail_pathology_key')}>{nullableText(data.pathologie)}</Value>
      <Value title={translate('pec_detail_amount')} isNarrow>
        {dirhamsOrDash(data.frais)}
      </Value>
    </ValueRow>
    <ValueRow>
      <Value title={translate('pec_detail_applicant_key')}>{nullableText(data.demandeur)}</Value>
      <Value title={translate('pec_detail_phone_key')} isNarrow>
        {nullableText(data.telephone)}
      </Value>
    </ValueRow>
    <ValueRow>
      <Value title={translate('pec_detail_email_key')}>{nullableText(data.email)}</Value>
    </ValueRow>
  </FolderCard>
);
