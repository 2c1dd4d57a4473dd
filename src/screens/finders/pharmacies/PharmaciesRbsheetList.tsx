/*
 * Fills the results sheet with the pharmacies of one duty, as rows that open the details or run
 * the actions from links. With no pharmacies the sheet shows a text chosen by duty and by kind of
 * search, and the advice banner is left out.
 */
import type { Ref } from 'react';
import { translate } from '../../../core/i18n/translate';
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { PlaceRow } from '../kit/PlaceRow';
import { ResultsSheet } from '../kit/ResultsSheet';
import { DutyIcon } from './DutyIcon';
import { type Duty, dutyOf } from './duties';
import { InfoView } from './InfoView';
import { actionsOf } from './links';
import type { InfoViewState } from './useInfoView';

type Props = {
  /**
   * Reaches the bottom sheet through ResultsSheet, so the owner can open and close it.
   */
  ref: Ref<BottomSheetHandle>;
  pharmacies: readonly OnDutyPharmacy[];
  duty: Duty;
  /**
   * Decides two things: which of the duty's texts explains an empty list, and whether rows show a
   * distance. For a city the distance is passed as undefined, and Distance then draws nothing.
   */
  isAround: boolean;
  /** Where was searched. */
  place: string;
  /**
   * While hasRoom is true the sheet is 500 high in place of 420, before scaling.
   */
  advice: InfoViewState;
  openDetails: (pharmacy: OnDutyPharmacy) => void;
  openCsat: () => void;
};

/** The pharmacies of the chosen card. */
export const PharmaciesRbsheetList = ({ pharmacies, isAround, place, ...props }: Props) => (
  <ResultsSheet
    ref={props.ref}
    height={verticalScale(props.advice.hasRoom ? 500 : 420)}
    title={translate('pharmacies_redisign_pharmacies')}
    place={place}
    count={pharmacies.length}
    emptyText={translate(props.duty.missing[isAround ? 'around' : 'city'], place)}
    footer={
      props.advice.isShown && pharmacies.length > 0 && <InfoView onClose={props.advice.close} />
    }
  >
    {pharmacies.map((pharmacy, position) => (
      <PlaceRow
        // biome-ignore lint/suspicious/noArrayIndexKey: they have no other identity
        key={position}
        name={pharmacy.nom}
        address={pharmacy.adresse}
        icon={<DutyIcon duty={dutyOf(pharmacy)} size={scale(18)} />}
        distance={isAround ? pharmacy.distance : undefined}
        onPress={() => props.openDetails(pharmacy)}
        {...actionsOf(pharmacy, props.openCsat)}
      />
    ))}
  </ResultsSheet>
);
