/*
 * Shows the state of a quote under a head that can be folded. The status strip and the patient
 * stay visible, while the notice, the facts and the letter are drawn only when the card is open.
 * The strip goes by `mobileStatus`, and the card leaves the detailed rules to its children and to
 * `letterOf`.
 */
import type { DevisDetails, DevisSicknessFile } from '../../../core/server/records/quotes';
import { folderStatus } from '../../../core/tables/folders';
import * as AmcStatusMapping from '../../../shared/status/AmcStatusMapping';
import * as folderStatusHelpers from '../../../shared/status/folderStatusHelpers';
import { sliceName } from '../../../ui/basics/shortNames';
import { useFold } from '../../../ui/basics/useFold';
import { FoldButton } from '../kit/cards/FoldButton';
import { FolderCard } from '../kit/cards/FolderCard';
import { LetterBlock } from '../kit/cards/LetterBlock';
import { Patient } from '../kit/cards/Patient';
import { StatusStrip } from '../kit/cards/StatusStrip';
import type { KnownPatient } from '../kit/page/useFolder';
import type { Letter } from '../kit/rules/letters';
import { DevisFacts } from './DevisFacts';
import { DevisNotice } from './DevisNotice';
import { letterOf } from './devisRules';

type Props = {
  detail: DevisDetails;
  /**
   * Comes from the folder and gives the photo, sex and type, whereas the name is taken from the
   * quote.
   */
  patient: KnownPatient;
  downloadCorrespondenceLetter: (letter: Letter) => void;
  accessToMissingDocs: () => void;
};

/** Where a quote stands, whose it is and what it is about. Closed, it keeps its head. */
export function DevisDetailsCard({ detail, patient, ...actions }: Props) {
  // One fold state is shared by the button in the strip and the body below, so they cannot
  // disagree.
  const fold = useFold();
  const { mobileStatus, status, sick } = detail.sicknessFile;
  // The full name goes into `benifit`, and only the displayed one is shortened to 22 characters.
  const name = sick ?? '';
  // The date is passed for any status, but the status text only while the quote is not settled. A
  // quote that is granted on 05/02/2026 shows "Accordé" with that date and not its status text.
  return (
    <FolderCard>
      <StatusStrip
        color={AmcStatusMapping.colorStatus(mobileStatus)}
        name={folderStatusHelpers.mobileStatusCodeToNameMapping(mobileStatus)}
        line={isSettled(mobileStatus) ? undefined : status}
        date={detail.lastCorrespondence?.correspondenceDate}
      >
        <FoldButton fold={fold} whenOpen="up" label="amc_details_navbar_status_button" />
      </StatusStrip>
      <Patient
        benifit={{ name, sex: patient.sex, type: patient.type }}
        photo={patient.photo}
        name={sliceName(name, 22)}
        band={patient.type}
      />
      {fold.isOpen && (
        <>
          <DevisNotice detail={detail} accessToMissingDocs={actions.accessToMissingDocs} />
          <DevisFacts detail={detail} />
          <LetterBlock letter={letterOf(detail)} onPress={actions.downloadCorrespondenceLetter} />
        </>
      )}
    </FolderCard>
  );
}

/**
 * Typed as plain strings, so that `includes` takes any status. A missing `mobileStatus` matches
 * none of the three, counts as not settled and keeps its status text.
 */
const settled: readonly string[] = [
  folderStatus.grantedMobile,
  folderStatus.rejectedMobile,
  folderStatus.reimbursedMobile,
];

/** Its name says all there is to say. */
const isSettled = (mobileStatus: DevisSicknessFile['mobileStatus']) =>
  settled.includes(mobileStatus ?? '');
