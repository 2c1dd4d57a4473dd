/*
 * Lays out the main card of a claim: a status strip, the patient, then a part that folds away with
 * the notice, the facts and the letter. The rules in amcRules choose the strip's line and date and
 * the letter, all from the loaded detail. The correction is handed down to the parts that can be
 * edited, so they share one state, which is owned by the caller.
 */
import { i18n } from '../../../core/i18n/i18n';
import type { AmcFileDetail } from '../../../core/server/records/complementaryClaims';
import * as AmcStatusMapping from '../../../shared/status/AmcStatusMapping';
import { useFold } from '../../../ui/basics/useFold';
import { FoldButton } from '../kit/cards/FoldButton';
import { FolderCard } from '../kit/cards/FolderCard';
import { LetterBlock } from '../kit/cards/LetterBlock';
import { StatusStrip } from '../kit/cards/StatusStrip';
import type { KnownPatient } from '../kit/page/useFolder';
import type { Letter } from '../kit/rules/letters';
import { AmcFacts } from './AmcFacts';
import { AmcNotice } from './AmcNotice';
import { AmcPatient } from './AmcPatient';
import { letterOf, statusDate, statusLine } from './amcRules';
import { EditSwitch } from './edit/EditSwitch';
import { SaveButton } from './edit/SaveButton';
import type { Correction } from './edit/useAmcEdit';

/**
 * The letter to download is chosen here through letterOf and handed back to the caller, whereas
 * accessToMissingDocs is passed on to the notice alone.
 */
type Props = {
  detail: AmcFileDetail;
  patient: KnownPatient;
  correction: Correction;
  downloadCorrespondenceLetter: (letter: Letter) => void;
  accessToMissingDocs: () => void;
};

/**
 * Where a complementary claim stands, whose it is and what it is about. Closed, it keeps its head;
 * one that can be corrected has a pencil there, and stays open.
 */
export function DetailsCard({ detail, patient, correction, ...actions }: Props) {
  // With amcEdit the EditSwitch takes the place of the FoldButton, the one control here that is
  // given the fold. That is why such a card stays open, and its editable facts stay on the page
  // during a correction.
  const fold = useFold();
  const { sicknessFile: file, amcEdit } = detail;
  return (
    <>
      <FolderCard>
        <StatusStrip
          color={AmcStatusMapping.colorStatus(file.mobileStatut)}
          name={AmcStatusMapping.mobileStatusCodeToNameMapping(file.mobileStatut).toLocaleUpperCase(
            i18n.language,
          )}
          line={statusLine(file)}
          date={statusDate(file)}
        >
          {amcEdit ? (
            <EditSwitch correction={correction} />
          ) : (
            <FoldButton fold={fold} whenOpen="down" label="amc_details_navbar_status_button" />
          )}
        </StatusStrip>
        <AmcPatient file={file} patient={patient} correction={correction} />
        {fold.isOpen && (
          <>
            <AmcNotice detail={detail} accessToMissingDocs={actions.accessToMissingDocs} />
            <AmcFacts file={file} correction={correction} />
            <LetterBlock letter={letterOf(detail)} onPress={actions.downloadCorrespondenceLetter} />
          </>
        )}
      </FolderCard>
      <SaveButton correction={correction} />
    </>
  );
}
