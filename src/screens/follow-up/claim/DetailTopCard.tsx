/*
 * Lays out the top card of a claim: status strip, patient, notices, rows of facts and the letter.
 * It decides little itself: the status helpers turn the codes into texts and a colour, and
 * `claimRules` supplies the date, the rows and the letter. Each row has one cell or two, the
 * second of them narrow.
 */
import { translate } from '../../../core/i18n/translate';
import type { DossierMaladieDetail } from '../../../core/server/records/claims';
import { folderStatus } from '../../../core/tables/folders';
import * as folderStatusHelpers from '../../../shared/status/folderStatusHelpers';
import { DateBox } from '../../../ui/basics/DateBox';
import { FolderCard } from '../kit/cards/FolderCard';
import { LetterBlock } from '../kit/cards/LetterBlock';
import { NoticeBox } from '../kit/cards/NoticeBox';
import { Patient } from '../kit/cards/Patient';
import { StatusStrip } from '../kit/cards/StatusStrip';
import { Value, ValueRow } from '../kit/cards/ValueRow';
import type { KnownPatient } from '../kit/page/useFolder';
import type { Letter } from '../kit/rules/letters';
import {
  createDetailTopCardItems,
  type DetailTopCardCell,
  letterOf,
  statusDate,
} from './claimRules';
import { StatusNotice } from './StatusNotice';

export type DetailTopCardProps = {
  detail: DossierMaladieDetail;
  /**
   * Gives the sex, type and photo; the name on the card is the claim's own `malade`.
   */
  patient: KnownPatient;
  downloadCorrespondenceLetter: (letter: Letter) => void;
  accessToMissingDocs: () => void;
};

/** Where a claim stands, whose it is and what it is about. */
export function DetailTopCard({ detail, patient, ...actions }: DetailTopCardProps) {
  const { statutMobile, statutCode, typePaiement, malade } = detail.dossierMaladie;
  const texts = folderStatusHelpers.statusAndCodeToNameMapping(
    statutMobile,
    statutCode,
    typePaiement,
  );
  // The reason given by the first entry of the last correspondence, for a rejected claim only.
  // Another status makes this false, and a gap anywhere in the chain makes it undefined; either
  // way the red box is left out.
  const rejection =
    statutMobile === folderStatus.rejectedMobile &&
    detail.lastCorrespondence?.correspondanceDetail?.[0]?.motif;
  return (
    <FolderCard>
      <StatusStrip
        color={folderStatusHelpers.colorStatus(statutMobile)}
        name={texts.mobileStatusName}
        line={texts.mobileStatusDesc}
        date={statusDate(detail)}
      />
      <Patient
        benifit={{ name: malade, sex: patient.sex, type: patient.type }}
        photo={patient.photo}
        name={malade}
        band={translate('pec_detail_beneficiary_name')}
      />
      <StatusNotice detail={detail} accessToMissingDocs={actions.accessToMissingDocs} />
      {rejection && <NoticeBox tone="red" text={rejection} />}
      {createDetailTopCardItems(detail).map(([left, right]) => (
        <ValueRow key={left.title}>
          <Cell {...left} />
          {right && <Cell {...right} isNarrow />}
        </ValueRow>
      ))}
      <LetterBlock letter={letterOf(detail)} onPress={actions.downloadCorrespondenceLetter} />
    </FolderCard>
  );
}

/**
 * A cell shows a date or a text, not both: whenever `date` is something other than undefined it
 * wins and `text` is dropped. What remains, `isNarrow` included, goes on to `Value`.
 */
const Cell = ({ title, text, date, ...look }: DetailTopCardCell & { isNarrow?: boolean }) => (
  <Value title={translate(title)} {...look}>
    {date === undefined ? text : <DateBox date={date} />}
  </Value>
);
