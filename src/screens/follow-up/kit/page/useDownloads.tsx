import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { fireTag } from '../../../../core/analytics/fireTag';
import type { Requests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import { platforms } from '../../../../core/settings/platforms';
import { downloadFileDirectly } from '../../../../ui/documents/downloadFileDirectly';
import type { Letter } from '../rules/letters';
import { LSFileViewer } from './LSFileViewer';

/** Also its purpose in `pending`, by which a page chooses how it waits. */
type What = 'letter' | 'document';

export type DownloadOptions = {
  /** The member is still on the page: time for its survey. */
  onOpened?: () => void;
  /** iPhones ask first whether to show the file. */
  offersOnIos?: boolean;
};

type Downloads = {
  /** `call` resolves with the file's place on this phone. */
  open: (what: What, call: () => Promise<string>, options?: DownloadOptions) => void;
  /** Counts it, too. `onOpened` is for the survey that follows. */
  openLetter: (letter: Letter, folderNumber: string, onOpened: () => void) => void;
  /** The sheet of `offersOnIos`: belongs to the page's dialogs. */
  viewer: ReactNode;
};

/** The spinner has gone before the viewer comes. */
const viewerDelay = 100;

/** Loads a letter or a document of the folder, and shows it. */
export function useDownloads(requests: Requests): Downloads {
  const [offered, setOffered] = useState<string | null>(null);

  function open(what: What, call: () => Promise<string>, options: DownloadOptions = {}) {
    const isOffered = options.offersOnIos && Platform.OS === platforms.ios;
    requests.send(
      what,
      async () => {
        const filePath = await call();
        // Here, since a member who has left the page meanwhile still gets what he asked for.
        if (!isOffered) setTimeout(() => downloadFileDirectly(filePath), viewerDelay);
        return filePath;
      },
      (filePath) => {
        if (isOffered) setOffered(filePath);
        options.onOpened?.();
      },
    );
  }

  return {
    open,
    openLetter({ event, isStatement }, folderNumber, onOpened) {
      if (event) fireTag(event);
      const download = isStatement
        ? fetchData.downloadDecompte
        : fetchData.downloadCorrespondenceLetter;
      open('letter', () => download(folderNumber), { onOpened });
    },
    viewer: <LSFileViewer filePath={offered} onClose={() => setOffered(null)} />,
  };
}
