/*
 * Fills the details sheet with one pharmacy: its icon, name, address, distance and the actions
 * that `actionsOf` builds from it. While `pharmacy` is null, so is the place. The advice state
 * decides two things apart: `hasRoom` sets the height of the sheet, and `isShown` whether the
 * advice or an empty view of `infoViewHeight` stands in it.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PharmacyIcon } from '../../../assets/startup/shortcuts/PharmacyIcon';
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { scale } from '../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { PlaceDetails } from '../kit/PlaceDetails';
import { InfoView, infoViewHeight } from './InfoView';
import { actionsOf } from './links';
import type { InfoViewState } from './useInfoView';

type Props = {
  ref: Ref<BottomSheetHandle>;
  pharmacy: OnDutyPharmacy | null;
  isAround: boolean;
  advice: InfoViewState;
  openCsat: () => void;
};

/**
 * Counts only while the advice takes no room; with room the sheet is 340 high, whatever `isAround`
 * says. The taller value goes with the distance, which is passed in the same case.
 */
const heightOf = (isAround: boolean) => (isAround ? 280 : 230);

/** One pharmacy. */
export const PharmacyDetails = ({ pharmacy, isAround, advice, ...props }: Props) => (
  <PlaceDetails
    ref={props.ref}
    height={advice.hasRoom ? 340 : heightOf(isAround)}
    headStyle={styles.head}
    place={
      pharmacy && {
        icon: <PharmacyIcon width={scale(40)} height={scale(40)} />,
        name: pharmacy.nom,
        address: pharmacy.adresse,
        distance: isAround ? pharmacy.distance : undefined,
        ...actionsOf(pharmacy, props.openCsat),
      }
    }
    advice={
      advice.isShown ? (
        <InfoView onClose={advice.close} />
      ) : (
        // The buttons don't come to stand under a second tap.
        advice.hasRoom && <View style={styles.room} />
      )
    }
  />
);

const styles = StyleSheet.create({
  room: { height: infoViewHeight },
  head: { flexDirection: 'row', justifyContent: 'center', gap: 0, paddingStart: scale(20) },
});
