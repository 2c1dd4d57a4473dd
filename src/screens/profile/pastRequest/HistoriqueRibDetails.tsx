/*
 * Shows one past request, taken from the navigation data and not loaded again; without that data
 * nothing is drawn. The hooks sit in `PastRequest`, so they run only when there is a request. For
 * a refused one, `useRejectedDocument` also looks up the file that came with it.
 */
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import type { RibDemande } from '../../../core/server/records/rib';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { navigateToRibForm } from '../kit/rib/navigateToRibForm';
import { RibBlock } from '../kit/rib/RibBlock';
import { RibPage } from '../kit/rib/RibPage';
import { useRejectedDocument } from '../kit/rib/useRejectedDocument';

type Props = ScreenProps<'historiqueRibDetails'>;

/** One of the member's past requests for another bank account. */
export const HistoriqueRibDetails = (props: Props) =>
  props.data && <PastRequest {...props} demande={props.data} />;

function PastRequest({ demande, ...props }: Props & { demande: RibDemande }) {
  const { componentId, onPopNavigate } = props;
  const { id, codeStatus, rib } = demande;
  const requests = useRequests();
  // With any code but 'R' the id is null, so no document is looked up. The empty function takes
  // the place of the alert for a failed download.
  const rejectedDocument = useRejectedDocument(
    codeStatus === 'R' ? id : null,
    requests,
    () => undefined,
  );
  const { mainBenifit } = useStoredMember();
  useBackButton(() => pop(componentId));

  /** Only the arrow leads back to the list that this request was chosen from. */
  function leave() {
    pop(componentId);
    // It runs after the pop, so that the history sheet opens on the page beneath.
    onPopNavigate?.();
  }

  // `navigateToRibForm` is passed whatever the status, but the card offers it for 'V' alone.
  return (
    <RibPage
      title="rib_page_my_bank_account_page_header"
      onBack={leave}
      isLoading={requests.isLoading}
      requests={requests}
    >
      <RibBlock
        codeStatus={codeStatus}
        reason={demande.motif}
        ribValue={rib}
        ribBanque={demande.ribBank}
        date={demande.transactionDate}
        mainBenifit={mainBenifit}
        navigateToRibForm={() => navigateToRibForm(props, rib)}
        document={rejectedDocument}
      />
    </RibPage>
  );
}
