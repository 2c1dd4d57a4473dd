import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { AnalyticsTag } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useChange } from '../../../core/requests/useChange';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { ApiError } from '../../../core/server/http';
import type { CorrespondenceMotif } from '../../../core/server/records/folders';
import type { RequestedDocument, RowAction } from '../../../core/uploads/records';
import type { UploadOptions } from '../../../core/uploads/startUploads';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { type Uploads, useUploads } from '../../../core/uploads/useUploads';
import type { PecInfoCardProps } from './PecInfoCard';

export type MissingDocsProps = ScreenProps<'repaymentMissingDocs' | 'PecMissingDocsScreen'>;

/** The folder on its card, and what the insurer asks for. */
type Detail = { folder: PecInfoCardProps; documents: RequestedDocument[] };

/** What is a screen's own. */
export type MissingDocsRules = {
  getDetail: (folderNumber: string) => Promise<Detail>;
  upload?: Pick<UploadOptions, 'allowsSeveral' | 'rename'>;
  /** Whether the member is asked before he leaves. */
  holdsBack: (uploads: Uploads) => boolean;
  /** The event of "Envoyer". */
  sendTag?: AnalyticsTag;
};

/** Fails without a list: nobody could say what is missing. */
export function askedFor(list?: CorrespondenceMotif[] | null): RequestedDocument[] {
  if (!list) throw new ApiError('No list of documents came');
  return list.map(({ motif }) => ({ motif }));
}

/** Sends the documents that the insurer asks for, under an operation code of this visit. */
export function useMissingDocs(
  rules: MissingDocsRules,
  { componentId, data, refresh }: MissingDocsProps,
) {
  const requests = useRequests();
  const changing = useChange(refresh);
  const uploads = useUploads({
    protocol: 'missingDocs',
    limits: { total: UploadLimits.totalMaxSize },
    ...rules.upload,
  });
  const [folder, setFolder] = useState<Detail['folder'] | null>(null);
  const [submitedSuccess, setSubmitedSuccess] = useState(false);
  const [isGivingUp, setGivingUp] = useState(false);

  const number = data?.numeroDeclaration ?? '';
  const getMissingDocs = useEffectEvent(() =>
    requests.load(
      'detail',
      () => rules.getDetail(number),
      (detail) => {
        uploads.start(detail.documents);
        setFolder(detail.folder);
      },
    ),
  );
  // Before anything is painted: no page looks empty for a moment.
  useLayoutEffect(() => getMissingDocs(), []);

  const leave = () => pop(componentId);

  return {
    requests,
    /** Null until it is loaded. */
    folder,
    submitedSuccess,
    isGivingUp,

    uploads: {
      ...uploads,
      /** Nothing stops a deletion: its row waits for the answer. */
      askToRemove(name: string, action: RowAction, slot: number) {
        const file = uploads.slots[slot]?.files.find((one) => one.name === name);
        if (file?.state !== 'deleting') uploads.askToRemove(name, action, slot);
      },
    },

    submit() {
      if (!uploads.canSend) return;
      if (rules.sendTag) fireTag(rules.sendTag);
      requests.send(
        'submit',
        changing(async () => fetchData.submitMissingDocs(number, await uploads.settledOperation())),
        () => setSubmitedSuccess(true),
      );
    },

    onCancelOperationPress() {
      if (rules.holdsBack(uploads)) setGivingUp(true);
      else leave();
    },

    stay: () => setGivingUp(false),

    cancelOpertaion() {
      setGivingUp(false);
      uploads.abandon();
      leave();
    },
  };
}
