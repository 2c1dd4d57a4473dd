/*
 * Loads a member's appointments and favourite doctors when the screen mounts, and offers each with
 * its loading state and a way to ask again. Each load has two steps under one key: read the stored
 * member, then ask the servers if there is one. For a visitor the second step is skipped, so that
 * list isn't asked for.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { useChanges } from '../../../core/requests/changes';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { FavoriteDoctor, MyAppointments } from '../../../core/server/records/appointments';
import { storedMember } from '../../../core/session/memberRecord';

/** Something of the member's own. */
export type Mine<Answer> = {
  /** Null until the servers have answered. */
  known: Answer | null;
  isLoading: boolean;
  load: () => void;
};

/**
 * Passed as the failure handler, it leaves the alert uncalled, so a failed list doesn't disturb
 * the search.
 */
const ignore = () => undefined;

/** The member's appointments and favourite doctors. Without them, the search works all the same. */
export function useMyDoctors() {
  const { load, pending } = useRequests();
  const [isConnectedUser, setConnected] = useState(false);
  const [myAppointments, setMyAppointments] = useState<MyAppointments | null>(null);
  const [bookmarkList, setBookmarkList] = useState<FavoriteDoctor[] | null>(null);

  const getMyAppointments = () =>
    load('appointments', storedMember, (member) => {
      // Set before the servers are asked, so the member counts as connected even if the
      // appointments then fail to load.
      setConnected(member !== null);
      if (!member) return fireTag(AnalyticsTags.appointment_not_connected);
      fireTag(AnalyticsTags.appointment_connected);
      load(
        'appointments',
        fetchData.getMyAppointments,
        ({ data }) => setMyAppointments(data),
        ignore,
      );
    });

  const getBookmark = () =>
    load('favourites', storedMember, (member) => {
      if (!member) return;
      load('favourites', fetchData.getBookmark, ({ data }) => setBookmarkList(data), ignore);
    });

  const open = useEffectEvent(() => {
    getMyAppointments();
    getBookmark();
  });
  // The effect runs on mount alone; the effect event lets it call the loaders without listing them
  // as dependencies.
  useEffect(() => open(), []);
  useChanges(getMyAppointments);

  const appointments: Mine<MyAppointments> = {
    known: myAppointments,
    isLoading: pending.has('appointments'),
    load: getMyAppointments,
  };
  const favourites: Mine<FavoriteDoctor[]> = {
    known: bookmarkList,
    isLoading: pending.has('favourites'),
    load: getBookmark,
  };
  return { isConnectedUser, appointments, favourites };
}
