/*
 * Lays out the facts of a quote as rows of titled values, all read from the DevisDetails passed
 * in; it keeps no state of its own. Where a field may be missing, the rows either switch to
 * another field or fall back to an empty text. The answer of isGranted decides where the estimated
 * cost goes: into the last shared row while the quote is not granted, or into GrantedFacts, beside
 * the granted amount, once it is.
 */
import { dirhamsOrDash } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { DevisDetails } from '../../../core/server/records/quotes';
import { color } from '../../../core/theme/color';
import { DateBox } from '../../../ui/basics/DateBox';
import { sliceName } from '../../../ui/basics/shortNames';
import { Value, ValueRow } from '../kit/cards/ValueRow';
import { isGranted, natureText } from './devisRules';

type Props = { detail: DevisDetails };

/** What the quote is about; a granted one says what was granted. */
export const DevisFacts = ({ detail }: Props) => {
  // Both alternatives test for truthiness, so an empty string falls back just as null does: the
  // request date stands in for the reception date under a title of its own, and the nature of the
  // care for the pathology. The two isGranted checks are opposites, so the estimated cost appears
  // exactly once.
  const { sicknessFile: quote } = detail;
  return (
    <>
      <ValueRow>
        <Value title={translate('pec_missing_docs_reference')} tint={color.forestGreen}>
          {quote.declarationNumber}
        </Value>
        {quote.receptionDate ? (
          <Value title={translate('amc_repayment_list_second_element')} isNarrow>
            <DateBox date={quote.receptionDate} />
          </Value>
        ) : (
          <Value title={translate('devis_details_registration_date')} isNarrow>
            <DateBox date={quote.requestDate} />
          </Value>
        )}
      </ValueRow>
      <ValueRow>
        <Value title={translate('pec_detail_doctor_key')}>
          {sliceName(quote.doctor ?? '', 17)}
        </Value>
        <Value title={translate('create-amc-third-step-consultation-date-label')} isNarrow>
          <DateBox date={quote.consultationDate} />
        </Value>
      </ValueRow>
      <ValueRow>
        {quote.pathology ? (
          <Value title={translate('pec_detail_pathology_key')}>{quote.pathology}</Value>
        ) : (
          <Value title={translate('devis_deposit_second_step_form_type_title')}>
            {translate(natureText(quote.nature))}
          </Value>
        )}
        {!isGranted(detail) && (
          <Value title={translate('devis_details_granted_status_montant_estime_label')} isNarrow>
            {dirhamsOrDash(quote.costs)}
          </Value>
        )}
      </ValueRow>
      {isGranted(detail) && <GrantedFacts detail={detail} />}
    </>
  );
};

/**
 * Drawn when isGranted holds, which says nothing about the correspondence: that may still be
 * missing, and its title then stands over an empty text.
 */
const GrantedFacts = ({ detail: { sicknessFile, lastCorrespondence } }: Props) => (
  <>
    <ValueRow>
      <Value title={translate('devis_details_granted_status_nature_soins_label')}>
        {sliceName(lastCorrespondence?.pattern ?? '', 60)}
      </Value>
    </ValueRow>
    <ValueRow>
      <Value title={translate('devis_details_granted_status_montant_estime_label')}>
        {dirhamsOrDash(sicknessFile.costs)}
      </Value>
      <Value
        title={translate('devis_details_granted_status_mt_accorde_label')}
        tint={color.forestGreen}
        isNarrow
      >
        {dirhamsOrDash(sicknessFile.grantedPecAmount)}
      </Value>
    </ValueRow>
  </>
);
