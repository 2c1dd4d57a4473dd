import { type ReactNode, useState } from 'react';
import { CheckConfirmationIcon } from '../../../../assets/popups/CheckConfirmationIcon';
import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { Changing } from '../../../../core/requests/useChange';
import type { Requests } from '../../../../core/requests/useRequests';
import type { DossierMissingDocsRequest } from '../../../../core/server/records/folders';
import type { CsatJourney } from '../../../../core/server/records/surveys';
import { color } from '../../../../core/theme/color';
import type { RequestedDocument } from '../../../../core/uploads/records';
import type { Limits } from '../../../../core/uploads/uploadRules';
import { type Uploads, useUploads } from '../../../../core/uploads/useUploads';
import { useSurvey } from '../../../../shared/survey/useSurvey';
import { UploadDialogs } from '../../../../ui/documents/picking/UploadDialogs';
import type { UploadPopUpsProps } from '../../../../ui/documents/picking/UploadPopUps';
import { LSModal } from '../../../../ui/popups/LSModal';
import { DocumentsSent } from './DocumentsSent';

/** What is a folder's own about the documents that the insurer asks for. Stays the same. */
export type RequestedKind = {
  /** A limit for one file brings the notice about sizes. */
  limits: Limits;
  sizeTexts?: UploadPopUpsProps['sizeTexts'];
  /** The failures that the member can try again from their pop-up. */
  retries: UploadPopUpsProps['retries'];
  submit: (request: DossierMissingDocsRequest) => Promise<unknown>;
  survey: CsatJourney;
  /** The button that leaves the last page. */
  endText: TextKey;
  /** The events of "Joindre", "Envoyer", "Confirmer" and that last button. */
  tags: { add?: AnalyticsTag; ask?: AnalyticsTag; confirm?: AnalyticsTag; end: AnalyticsTag };
};

type Requested = {
  uploads: Uploads;
  /**
   * Takes the documents asked for each time that the folder has been loaded. What was picked for the
   * same ones stays.
   */
  start: (documents: RequestedDocument[]) => void;
  /** "Envoyer" was pressed: asks whether the member is sure. */
  ask: (folderNumber: string) => void;
  /** To be drawn beside the page's content, on every tab: an upload may fail on any of them. */
  dialogs: ReactNode;
  /** Takes the place of the whole page once they were sent; else null. */
  sent: ReactNode;
};

type Page = {
  /** They show a failure. */
  requests: Requests;
  changing: Changing;
  /** Runs once when the member has left the last page: the folder has changed. */
  onEnd: () => void;
};

/** The documents that the insurer asks for, inside the page of their folder. */
export function useRequested(kind: RequestedKind, page: Page): Requested {
  const { limits, sizeTexts, retries, tags } = kind;
  const uploads = useUploads({ protocol: 'documentIds', limits });
  const [askedFor, setAskedFor] = useState<string | null>(null);
  const [isSent, setSent] = useState(false);
  const { finish, survey } = useSurvey(kind.survey, () => {
    setSent(false);
    page.onEnd();
  });
  const close = () => setAskedFor(null);

  function send(declarationNumber: string) {
    close();
    fire(tags.confirm);
    page.requests.send(
      'requestedDocuments',
      page.changing(() => kind.submit({ declarationNumber, documents: uploads.fileIds })),
      () => {
        // Nothing is sent twice, even when the folder can't be loaded anew.
        uploads.start(uploads.slots.map(({ motif }) => ({ motif })));
        setSent(true);
      },
    );
  }

  return {
    uploads: {
      ...uploads,
      chooseSource(slot) {
        fire(tags.add);
        uploads.chooseSource(slot);
      },
    },

    start(documents) {
      const { slots } = uploads;
      const isAsked = ({ motif }: RequestedDocument, index: number) =>
        motif === slots[index]?.motif;
      if (documents.length !== slots.length || !documents.every(isAsked)) uploads.start(documents);
    },

    ask(folderNumber) {
      fire(tags.ask);
      setAskedFor(folderNumber);
    },

    dialogs: (
      <>
        <UploadDialogs uploads={uploads} retries={retries} sizeTexts={sizeTexts} />
        <LSModal
          showModal={askedFor !== null}
          iconName={CheckConfirmationIcon}
          title={translate('confirmation')}
          infoText={translate('dossier_missing_docs_confirmation_pop_up_text')}
          firstButton={translate('no')}
          firstButtonFunction={close}
          firstButtonColor={color.grey}
          secondButton={translate('registration_confirm_datepicker')}
          secondButtonFunction={() => askedFor !== null && send(askedFor)}
          secondButtonColor={color.forestGreen}
        />
      </>
    ),

    sent: isSent ? (
      <DocumentsSent
        endText={kind.endText}
        onEnd={() => {
          fire(tags.end);
          finish();
        }}
        survey={survey}
      />
    ) : null,
  };
}

const fire = (tag?: AnalyticsTag) => tag && fireTag(tag);
