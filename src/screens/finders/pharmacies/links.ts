/*
 * Builds the call and route actions of a pharmacy, and tags each one only when `openUrl` resolves
 * to something truthy.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { openUrl } from '../../../platform/links';

async function phoneDialer({ tel }: OnDutyPharmacy) {
  if (await openUrl({ phone: tel })) fireTag(AnalyticsTags.callPharma);
}

async function linkToMap({ latitude, longitude, adresse: address }: OnDutyPharmacy) {
  const place = { latitude, longitude, address };
  if (await openUrl({ place })) fireTag(AnalyticsTags.pharmacyRoute);
}

/** What the buttons of a pharmacy do, in the list and in its details. */
export const actionsOf = (pharmacy: OnDutyPharmacy, openCsat: () => void) => ({
  phone: pharmacy.tel,
  // The dialler is not awaited: `openCsat` runs right after it was asked for, so it doesn't depend
  // on whether the call came about.
  onCall() {
    void phoneDialer(pharmacy);
    openCsat();
  },
  onDirection() {
    void linkToMap(pharmacy);
    openCsat();
  },
});
