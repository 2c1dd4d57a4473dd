import { useEffect, useState } from 'react';
import type { Requests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import type { RibDemande, RibDocumentInfo } from '../../../../core/server/records/rib';
import { downloadFileDirectly } from '../../../../ui/documents/downloadFileDirectly';
import type { RibDocumentProps } from './RibDocument';

const ignore = () => undefined;

/**
 * What a refused request came with, as soon as the servers have named it; `id` is null for any other
 * request. `onFailure` takes the place of the alert that shows a failed download.
 */
export function useRejectedDocument(
  id: RibDemande['id'],
  { load, send }: Requests,
  onFailure?: () => void,
): RibDocumentProps | null {
  const [rejectedFile, setRejectedFile] = useState<RibDocumentInfo & { of: RibDemande['id'] }>();

  useEffect(() => {
    if (id == null) return;
    const getRejectedFile = () => fetchData.getRejectedFile(id);
    load(
      'document info',
      getRejectedFile,
      ({ data }) => setRejectedFile({ ...data, of: id }),
      ignore,
    );
  }, [id, load]);

  if (id == null || rejectedFile?.of !== id) return null;
  const { nomDocument, dateEnregistrement } = rejectedFile;
  const downloadRejectedFile = async () =>
    // Here, since a member who has left the page meanwhile still gets what he asked for.
    downloadFileDirectly(await fetchData.downloadRejctedFile(id, nomDocument));
  return {
    item: nomDocument,
    dateDemande: dateEnregistrement,
    download: () => send('document', downloadRejectedFile, ignore, onFailure),
  };
}
