/*
 * Turns the services of a claim into the rows of a `ServicesCard` that starts folded. The status
 * code chooses between two mappings: `service` gives the engaged fees alone, and `paidService`
 * takes that same row and adds how the payment came about. The paid total hangs on the same test,
 * so it appears exactly when the rows have their paid sums.
 */
import { exactDirhams, exactDirhamsIfKnown } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { DossierMaladieDetail, DossierService } from '../../../core/server/records/claims';
import { folderStatus } from '../../../core/tables/folders';
import { type Service, ServicesCard } from '../kit/cards/ServicesCard';

type Props = { detail: DossierMaladieDetail };

/** The care of a claim that is paid, or about to be: then only the fees are known. */
export function DetailPrestation({ detail }: Props) {
  const { statutCode, frais, decompte } = detail.dossierMaladie;
  const isPaid = statutCode === folderStatus.reimbursed;
  return (
    <ServicesCard
      title={translate('dossier_detail_prestations').trim()}
      services={(detail.detailDossiers ?? []).map(isPaid ? paidService : service)}
      total={{
        label: translate('dossier_detail_engaged_fees_total'),
        value: exactDirhamsIfKnown(frais),
      }}
      totalPaid={
        isPaid
          ? { label: translate('dossier_detail_reuimbursed_total'), value: exactDirhams(decompte) }
          : undefined
      }
      whenOpen="up"
      startsOpen={false}
    />
  );
}

const service = ({ nomPrestation, fraisEngage }: DossierService): Service => ({
  name: nomPrestation,
  amounts: [
    { label: translate('dossier_detail_engaged_fees'), value: exactDirhamsIfKnown(fraisEngage) },
  ],
});

/**
 * Here a missing amount or rate counts as zero, whereas missing engaged fees are left to
 * `exactDirhamsIfKnown`. The rate is taken as a percentage already: 80 reads "80.00 %", and a
 * missing one "0.00 %". `decompte` gets no such default.
 */
function paidService(line: DossierService): Service {
  const { name, amounts } = service(line);
  return {
    name,
    amounts: [
      ...amounts,
      {
        label: translate('dossier_detail_retenu_mnt'),
        value: exactDirhams(line.montantNonRembourse ?? 0),
      },
      {
        label: translate('dossier_detail_base_remb'),
        value: exactDirhams(line.baseRembourssement ?? 0),
      },
      {
        label: translate('dossier_detail_tx_remb'),
        value: `${(line.tauxRemboursement ?? 0).toFixed(2)} %`,
      },
    ],
    paid: { label: translate('dossier_detail_reimbursed_mnt'), value: exactDirhams(line.decompte) },
  };
}
