/*
 * Tells the state of a request in one card: a coloured strip, a notice, the reference, and the
 * letter if there is one. Two sets of codes are in play. The strip goes by the group that
 * `mobileStatusMapping` derives from `etatPec`, while the notice, the reference and the missing
 * documents button test `etatPec` itself. The actions come from the page and are only passed to
 * the buttons.
 */
import { approvalDirhams } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { PecDetail, PecSummary } from '../../../core/server/records/pec';
import { pecStatus } from '../../../core/tables/folders';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import * as pecStatusHelpers from '../../../shared/status/pecStatusHelpers';
import { DateBox } from '../../../ui/basics/DateBox';
import { dashed } from '../../../ui/buttons/dashed';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';
import { CounterVisitNotice } from '../kit/cards/CounterVisitNotice';
import { FolderCard } from '../kit/cards/FolderCard';
import { IconText } from '../kit/cards/IconText';
import { LetterBlock } from '../kit/cards/LetterBlock';
import { Motifs } from '../kit/cards/Motifs';
import { Rule } from '../kit/cards/Rule';
import { StatusStrip } from '../kit/cards/StatusStrip';
import { StatusText } from '../kit/cards/StatusText';
import { Value, ValueRow } from '../kit/cards/ValueRow';
import type { Letter } from '../kit/rules/letters';
import { letterOf } from './pecRules';

/**
 * BenefitView extends these props and forwards them unchanged.
 */
export type StatusViewProps = {
  data: PecDetail;
  /** What the list shows as granted: the page of a notification knows of none. */
  montantAccorde?: PecSummary['montantAccorde'];
  navigateToMissingDocsPage: () => void;
  /**
   * Gets the letter that `letterOf` chose for the request.
   */
  downloadCorrespondenceLetter: (letter: Letter) => void;
};

/** Where a request stands, what that means, and what the insurer wrote. */
export function StatusView({ data, montantAccorde, ...actions }: StatusViewProps) {
  // Compare `group` only with the grouped codes such as `inProgressMobile`, and `data.etatPec`
  // with the detailed ones.
  const group = pecStatusHelpers.mobileStatusMapping(data.etatPec);
  const isInProgress = group === pecStatus.inProgressMobile;
  // The strip gets either the status text, while the request is in progress, or the date of the
  // status, never both. The missing documents button needs the status and also `pecUpload`:
  // without that flag the notice still lists what is lacking, but nothing leads to the upload.
  return (
    <FolderCard>
      <StatusStrip
        color={pecStatusHelpers.colorStatus(group)}
        name={pecStatusHelpers.mobileStatusCodeToNameMapping(group)}
        line={isInProgress ? data.etatLibelle : undefined}
        date={isInProgress ? undefined : data.dateEtatPec}
      />
      <StatusNotice data={data} />
      <ReferenceView data={data} montantAccorde={montantAccorde} />
      {data.etatPec === pecStatus.missingDocs && data.pecUpload && (
        <MissingDocButton onPress={actions.navigateToMissingDocsPage} />
      )}
      <LetterBlock letter={letterOf(data)} onPress={actions.downloadCorrespondenceLetter} />
    </FolderCard>
  );
}

const StatusNotice = ({ data: { etatPec, lastCorrespondence } }: { data: PecDetail }) => {
  // A counter-visit has its own notice and returns early, so it gets no general description.
  // Without a correspondence there is no visit to describe and nothing is drawn.
  if (etatPec === pecStatus.againstVisit) {
    return (
      lastCorrespondence && (
        <CounterVisitNotice
          type={lastCorrespondence.counterVisitType}
          doctor={lastCorrespondence.medecin}
        />
      )
    );
  }
  const description = pecStatusHelpers.pecDescription(etatPec);
  // The reason for a rejection is a single text and goes with the description. The reasons for
  // missing documents are several, one for each entry of `detailCorrespondance`, and make a list
  // of their own.
  return (
    <>
      {description && (
        <StatusText
          text={description}
          motif={etatPec === pecStatus.rejectedByBO ? lastCorrespondence?.motif : null}
        />
      )}
      {etatPec === pecStatus.missingDocs && (
        <Motifs texts={lastCorrespondence?.detailCorrespondance?.map(({ motif }) => motif)} />
      )}
    </>
  );
};

/**
 * Picked from the props of the card, so that the types cannot drift apart.
 */
type ReferenceProps = Pick<StatusViewProps, 'data' | 'montantAccorde'>;

/**
 * The narrow second column holds the request date for a counter-visit or the granted amount for a
 * granted request. For other statuses the reference number stands alone. The amount is the one
 * handed over from the list, not a field of `data`.
 */
const ReferenceView = ({ data, montantAccorde }: ReferenceProps) => (
  <ValueRow>
    <Value title={translate('pec_detail_reference_number')} titleTint={color.forestGreen}>
      <IconText icon="clipboard-pulse-outline" text={data.numeroDeclaration} />
    </Value>
    {data.etatPec === pecStatus.againstVisit && (
      <Value title={translate('pec_detail_demande_date_key')} isNarrow>
        <DateBox date={data.dateDemande} />
      </Value>
    )}
    {data.etatPec === pecStatus.granted && (
      <Value title={translate('pec_detail_amount_granted')} tint={color.elfGreen} isNarrow>
        {approvalDirhams(montantAccorde)}
      </Value>
    )}
  </ValueRow>
);

/**
 * Brings its own rule, so that the separator disappears together with the button.
 */
const MissingDocButton = ({ onPress }: { onPress: () => void }) => (
  <>
    <Rule />
    <LHStyledButton
      {...dashed}
      title={translate('pec_detail_missing_documents_button')}
      height={scale(44)}
      onPress={onPress}
    />
  </>
);
