/*
 * Shows each service of a claim in a ServicesCard, whose content depends on one test,
 * isReimbursed. Before payment a line goes through service and carries the fees alone; once paid
 * it goes through paidService, which adds how the refund was reached, and the card gets a second
 * total. The amounts are passed to serviceDirhams as they were loaded and nothing is summed here:
 * both totals are fields of the claim itself.
 */
import { serviceDirhams } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type {
  AmcConsumption,
  AmcFileDetail,
} from '../../../core/server/records/complementaryClaims';
import { type Service, ServicesCard } from '../kit/cards/ServicesCard';
import { isReimbursed } from './amcRules';

type Props = { detail: AmcFileDetail };

/** The care of a complementary claim that is paid, or about to be: then only the fees are known. */
export function ConsumptionsView({ detail: { sicknessFile, fileDetails } }: Props) {
  // Taken once, so that the lines and the second total switch together. A claim without
  // fileDetails still gets its card, with an empty list and the total fees.
  const isPaid = isReimbursed(sicknessFile);
  return (
    <ServicesCard
      title={translate('amc_details_consumption_title')}
      services={fileDetails?.map(isPaid ? paidService : service) ?? []}
      total={{
        label: translate('amc_details_consumption_total_engaged_fees'),
        value: serviceDirhams(sicknessFile.costs),
      }}
      totalPaid={
        isPaid
          ? {
              label: translate('amc_details_consumption_title_reimbursed_fees'),
              value: serviceDirhams(sicknessFile.countdown),
            }
          : undefined
      }
      whenOpen="down"
    />
  );
}

const service = ({ serviceName, costsIncurred }: AmcConsumption): Service => ({
  name: serviceName,
  amounts: [
    {
      label: translate('amc_details_consumption_engaged_fees'),
      value: serviceDirhams(costsIncurred),
    },
  ],
});

/**
 * Builds on service, so the engaged fees come first and read the same before and after payment.
 * What this insurer pays stands apart in paid, not among the amounts.
 */
function paidService(line: AmcConsumption): Service {
  const { name, amounts } = service(line);
  return {
    name,
    amounts: [
      ...amounts,
      {
        label: translate('amc_details_consumption_detention_fees'),
        value: serviceDirhams(line.amountNotRefunded),
      },
      {
        label: translate('amc_details_consumption_basis_fees'),
        value: serviceDirhams(line.refundBasis),
      },
      {
        label: translate('amc_details_consumption_cnops_fees'),
        value: serviceDirhams(line.amountAlereadyRefunded),
      },
    ],
    paid: {
      label: translate('amc_details_consumption_lumo_fees'),
      value: serviceDirhams(line.countdown),
    },
  };
}
