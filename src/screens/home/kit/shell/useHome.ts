import { useEffect } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { NotificationHelper } from '../../../../core/services/NotificationHelper';
import { SatisfactionHelper } from '../../../../core/services/SatisfactionHelper';
import { useNotifications } from './useNotifications';
import { useOffers } from './useOffers';

export type HomeState = ReturnType<typeof useHome>;

type Options = {
  /** Push messages reach this phone even when it may not show notifications. */
  alwaysRegisters?: boolean;
};

async function register(always: boolean): Promise<void> {
  const helper = new NotificationHelper();
  const isRegistering = await helper.checkPermission();
  if (always && !isRegistering) await helper.getToken();
}

/**
 * What both homes do when they open, whichever tab they show. No step waits for another, and none
 * keeps another from its work.
 */
export function useHome(componentId: string, { alwaysRegisters = false }: Options = {}) {
  const notifications = useNotifications(componentId);
  const offers = useOffers(componentId);
  useEffect(() => {
    void register(alwaysRegisters);
    fireTag(AnalyticsTags.home);
    SatisfactionHelper.getInstance().getSatisfactionApi();
  }, [alwaysRegisters]);
  return { ...notifications, offers };
}
