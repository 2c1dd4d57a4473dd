import { useCallback, useEffect, useMemo, useState } from 'react';
import { navigateToProfil } from '../../../../core/navigation/folderScreens';
import { useChanges } from '../../../../core/requests/changes';
import { type Requests, useRequests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import type { UserInfo } from '../../../../core/server/records/member';
import { renewMember, storedMember } from '../../../../core/session/memberRecord';
import { StorageKeys } from '../../../../core/storage/StorageKeys';
import { saveItem, valueForKey } from '../../../../core/storage/storage';
import { reorderBenifits } from '../../../../ui/beneficiaries/reorderBenifits';
import { useCertificate } from './useCertificate';
import { useNps } from './useNps';

/** What the member's record says for one kind of contract only. */
type Part = 'pdhDashboard' | 'amcDashboard';

type Options<Own extends Part> = {
  part: Own;
  /** Where the phone remembers that the member put the emergency-contact card off. */
  sosCardKey: 'updateInfoSos' | 'updateInfoSosAmc';
};

type Known = {
  /** False until the phone has answered. */
  isRead: boolean;
  record: UserInfo | null;
  /** The emergency-contact card may show. */
  updateInfoSos: boolean;
  showBloodCenters: boolean;
};

const nothing: Known = {
  isRead: false,
  record: null,
  updateInfoSos: false,
  showBloodCenters: false,
};

async function readPhone(sosCardKey: string): Promise<Known> {
  const [record, answer, bloodCenters] = await Promise.all([
    storedMember(),
    valueForKey(sosCardKey),
    valueForKey(StorageKeys.showBloodCenters),
  ]);
  return {
    isRead: true,
    record,
    updateInfoSos: answer === null,
    showBloodCenters: bloodCenters === true,
  };
}

const fetchMember = () => renewMember(fetchData.getUserInfo);

export type DashboardState<Own extends Part = Part> = ReturnType<typeof useDashboard<Own>>;

/**
 * What both dashboards know and do. The one of health contracts passes "pdhDashboard" and
 * "updateInfoSos", the complementary one "amcDashboard" and "updateInfoSosAmc".
 */
export function useDashboard<Own extends Part>(componentId: string, options: Options<Own>) {
  const { part } = options;
  const sosCardKey = StorageKeys[options.sosCardKey];
  const requests = useRequests();
  const { load, update, pending } = requests;
  const [{ isRead, record, updateInfoSos, showBloodCenters }, setKnown] = useState(nothing);
  const { offerNps, ...nps } = useNps();

  /** What the phone has stored shows at once, and stays until the servers have answered. */
  const showMember = useCallback(
    (run: Requests['load']) => {
      const refresh = (fresh: UserInfo) => setKnown((before) => ({ ...before, record: fresh }));
      const show = (known: Known) => {
        setKnown(known);
        load('fresh member', fetchMember, refresh);
      };
      run('member', () => readPhone(sosCardKey), show);
    },
    [load, sosCardKey],
  );
  const getUserInfo = useCallback(() => showMember(update), [showMember, update]);
  const start = useCallback(() => {
    offerNps();
    getUserInfo();
  }, [offerNps, getUserInfo]);
  useEffect(start, [start]);
  useChanges(getUserInfo);

  const userInfo = record?.adherent ?? null;
  const homeData = record?.[part] ?? null;
  const avatar = record?.avatar ?? null;
  const { mainBenifit } = useMemo(() => reorderBenifits(record?.beneficiaries), [record]);
  const { downloadLettreAffiliation, ...certificate } = useCertificate(userInfo, requests);

  return {
    componentId,
    isRead,
    userInfo,
    homeData,
    avatar,
    mainBenifit,
    showBloodCenters,
    nps,
    certificate,
    downloadLettreAffiliation,

    start,
    /** The same behind a spinner, for a member who comes back with a new request. */
    reload() {
      offerNps();
      showMember(load);
    },
    getUserInfo,

    asksForSosContact: updateInfoSos && userInfo !== null && !userInfo.secondaryAddress,
    putSosContactOff() {
      void saveItem(sosCardKey, 'false');
      setKnown((before) => ({ ...before, updateInfoSos: false }));
    },

    /** With `showEditPhoto` the profile opens on the choice of another picture. */
    showProfilDetails(showEditPhoto?: boolean) {
      if (!record) return;
      const { adherent, beneficiaries } = record;
      const member = { userInfo: adherent, homeData, avatar, beneficiaries };
      navigateToProfil(componentId, member, start, showEditPhoto);
    },

    isLoading: pending.has('member') || pending.has('certificate'),
    errorApiResponse: requests.errorApiResponse,
    hideError: requests.hideError,
  };
}
