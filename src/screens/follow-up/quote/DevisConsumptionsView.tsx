/*
 * Turns a quote's detail into the texts of a `ServicesCard`: one entry per service, then the two
 * totals. The totals come from the sickness file and are not summed from the lines. A detail
 * without lines gives an empty list, and the totals still show.
 */
import { serviceDirhams } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { DevisConsumption, DevisDetails } from '../../../core/server/records/quotes';
import { type Service, ServicesCard } from '../kit/cards/ServicesCard';

/** The care that the insurer agrees to, and what he will pay of it. */
export const DevisConsumptionsView = ({ detail }: { detail: DevisDetails }) => (
  <ServicesCard
    title={translate('amc_details_consumption_title')}
    services={detail.sicknessFilesDetails?.map(service) ?? []}
    total={{
      label: translate('devis_details_granted_total_estimated_fees'),
      value: serviceDirhams(detail.sicknessFile.costs),
    }}
    totalPaid={{
      label: translate('devis_details_granted_total_granted_fees'),
      value: serviceDirhams(detail.sicknessFile.grantedPecAmount),
    }}
    whenOpen="down"
  />
);

/**
 * The amounts appear in the order of this array. The rate is a percentage text and not a sum, so a
 * missing one is handled here: null or undefined gives "-", while a rate of 0 is a value and goes
 * through the translation.
 */
const service = (line: DevisConsumption): Service => ({
  name: line.serviceName,
  amounts: [
    {
      label: translate('devis_details_granted_status_montant_estime_label'),
      value: serviceDirhams(line.costs),
    },
    {
      label: translate('amc_details_consumption_detention_fees'),
      value: serviceDirhams(line.nonRefundedAmount),
    },
    {
      label: translate('amc_details_consumption_basis_fees'),
      value: serviceDirhams(line.refundBase),
    },
    {
      label: translate('devis_details_granted_status_tx_remboursement_label'),
      value:
        line.refundRate == null
          ? '-'
          : translate('devis_details_granted_status_tx_remboursement_value', line.refundRate),
    },
  ],
  paid: {
    label: translate('devis_details_granted_status_mt_accorde_label'),
    value: serviceDirhams(line.refundStatement),
  },
});
