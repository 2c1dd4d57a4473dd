/*
 * Shows the member's bank account in a section whose link tags the press and pushes the account's
 * screen. It makes no request: what it shows is what the parent passes in.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { navigate, navigationType } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import type { Adherent } from '../../../core/server/records/member';
import type { RibSummary } from '../../../core/server/records/rib';
import { Value } from '../kit/Value';
import { Section } from './Section';

type Props = { componentId: string; rib: RibSummary | null; userInfo: Adherent };

/** The bank account that is paid to, and the way to its page. */
export function RibSection({ componentId, rib, userInfo }: Props) {
  // `rib` is passed on even when null, so the next screen has to accept a member without an
  // account.
  function openRibScreen() {
    fireTag(AnalyticsTags.profilRib);
    navigate(navigationType.push, ScreenNames.ribScreen, componentId, rib, userInfo);
  }
  // Three cases: an account with a `ribValid` shows it, one whose `ribValid` is empty shows '-',
  // and no account at all shows another label with no value under it.
  return (
    <Section
      title="profil_details_rib_view_title"
      link={{ text: 'profil_details_edit_rib', onPress: openRibScreen }}
    >
      {rib ? (
        <Value label="profil_details_rib_view_label">{rib.ribValid || '-'}</Value>
      ) : (
        <Value label="profil_details_no_rib_view_label" />
      )}
    </Section>
  );
}
