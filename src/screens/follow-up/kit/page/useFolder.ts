import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type Changing, useChange } from '../../../../core/requests/useChange';
import { type Requests, useRequests } from '../../../../core/requests/useRequests';
import type { ApiResponse } from '../../../../core/server/http';
import type { Beneficiary } from '../../../../core/server/records/member';
import { storedMember } from '../../../../core/session/memberRecord';
import type { BeneficiarySexe } from '../../../../shared/member/beneficiarySexe';
import { useIsOnTop } from '../../../../ui/layer/useIsOnTop';

/** What the stored member record knows of a folder's patient. */
export type KnownPatient = {
  /** Both are missing for somebody whom the record doesn't know. */
  sex?: Beneficiary['sex'];
  type?: Beneficiary['type'];
  /** The member's own photo, whoever the patient is: `Patient` shows it for him alone. */
  photo: string | null;
};

export type FolderKind<Detail> = {
  /** Runs for the first load, for each reload, and after each change that was made elsewhere. */
  ask: () => Promise<ApiResponse<Detail>>;
  /**
   * Finds the patient. Throws for a detail that lacks what the page is made of: that is a failure,
   * too.
   */
  patientOf: (detail: Detail) => Promise<BeneficiarySexe>;
  /** For events, and for the documents asked for. The member may be typing. */
  onLoaded?: (detail: Detail) => void;
  /** Of the list that the page was opened from. */
  refresh?: () => void;
};

type Loaded<Detail> = { detail: Detail; patient: KnownPatient };

type Folder<Detail> = {
  /** Null until it is loaded. A reload that fails leaves the one before. */
  detail: Detail | null;
  patient: KnownPatient;
  reload: () => void;
  /** For a page that would rather be empty than show what has changed since. */
  forget: () => void;
  /** The page's other requests belong here, too: it shows their failures. */
  requests: Requests;
  /** Wraps those that change the folder. */
  changing: Changing;
};

/** Purpose of the request that loads the folder, in `pending`. */
const loadingFolder = 'folder';

const nobody: KnownPatient = { photo: null };

/** Loads the folder that a page shows, together with who its patient is. */
export function useFolder<Detail>(kind: FolderKind<Detail>): Folder<Detail> {
  const requests = useRequests();
  const isOnTop = useIsOnTop();
  const [folder, setFolder] = useState<Loaded<Detail> | null>(null);
  const latest = useRef(kind);
  latest.current = kind;
  /** How often the page has changed its folder. */
  const changes = useRef(0);

  async function read(): Promise<Loaded<Detail>> {
    const before = changes.current;
    const { data: detail } = await kind.ask();
    const { sexe, type } = await kind.patientOf(detail);
    const photo = (await storedMember())?.avatar ?? null;
    // What was read before a change would undo it on the page.
    if (changes.current !== before) return read();
    return { detail, patient: { sex: sexe, type, photo } };
  }

  const load = (run = requests.load) =>
    run(loadingFolder, read, (loaded) => {
      latest.current.onLoaded?.(loaded.detail);
      setFolder(loaded);
    });

  const start = useEffectEvent(load);
  // Before anything is painted: no page looks empty for a moment.
  useLayoutEffect(() => start(), []);

  // Openly beneath another screen: who comes back must not take the old state for the outcome.
  const changing = useChange(
    () => {
      changes.current += 1;
      kind.refresh?.();
    },
    () => load(isOnTop ? requests.update : requests.load),
  );

  return {
    detail: folder?.detail ?? null,
    patient: folder?.patient ?? nobody,
    reload: () => load(),
    forget: () => setFolder(null),
    requests,
    changing,
  };
}
