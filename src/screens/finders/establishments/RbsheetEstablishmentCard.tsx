/*
 * Shows the selected establishment through PlaceDetails, or passes null as the place while none is
 * selected. After a call or a request for directions it runs openCsat, as the results list does.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CareCentreIcon } from '../../../assets/startup/shortcuts/CareCentreIcon';
import type { Establishment } from '../../../core/server/records/finders';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { scale } from '../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { PlaceDetails } from '../kit/PlaceDetails';
import { kinds } from './establishmentsTypes';
import { callEstablishment, leadTo } from './links';

type Props = {
  ref: Ref<BottomSheetHandle>;
  establishment: Establishment | null;
  /**
   * Adds the distance and makes the sheet 50 higher, 330 instead of 280.
   */
  isAround: boolean;
  closeRbsheet: () => void;
  openCsat: () => void;
};

/** One provider. */
export const RbsheetEstablishmentCard = ({ establishment, isAround, ...props }: Props) => (
  <PlaceDetails
    ref={props.ref}
    height={isAround ? 330 : 280}
    cornerRadius={scale(13.2)}
    onClose={props.closeRbsheet}
    place={
      establishment && {
        icon: <TypeIcon type={establishment.type} />,
        name: establishment.name,
        address: establishment.address,
        distance: isAround ? establishment.distance : undefined,
        phone: establishment.phone,
        onCall() {
          callEstablishment(establishment);
          props.openCsat();
        },
        onDirection() {
          leadTo(establishment);
          props.openCsat();
        },
      }
    }
  />
);

function TypeIcon({ type }: Pick<Establishment, 'type'>) {
  // The type must equal a kind's full name: 'Cabinet de radiologie' gets the radiology icon, while
  // the short 'Radiologie' or a type outside the table, such as 'Pharmacie', falls back to the
  // care centre icon.
  const { Icon } = kinds.find((kind) => kind.type === type) ?? { Icon: CareCentreIcon };
  return (
    <View style={styles.disc}>
      <Icon width={scale(28)} height={scale(28)} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: disc(50, color.concrete) });
