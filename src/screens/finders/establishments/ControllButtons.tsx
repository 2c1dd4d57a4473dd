/*
 * Puts two buttons in a floating box: the upper one opens an info sheet that this component owns,
 * the lower one calls setRegion. Whether the map has moved is not tracked here; regionChanged
 * comes from outside and picks the outlined or the filled icon.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '../../../assets/icons/InfoIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { floating } from '../../../shared/map/floating';
import { Divider } from '../../../ui/basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { InfoParagraph } from '../../../ui/infoSheet/InfoParagraph';
import { SheetTitle } from '../kit/SheetTitle';

/**
 * The finder spreads the whole result of useMapMoves into these props, so both names must match
 * that hook's.
 */
type Props = { regionChanged: boolean; setRegion: () => void };

/** What the finder is for, and the way back to where the map was. */
export function ControllButtons({ regionChanged, setRegion }: Props) {
  // The sheet is opened through its handle, not through state, so a press needs no render of this
  // component; ?. covers the time before the ref is set.
  const info = useRef<BottomSheetHandle>(null);
  return (
    <>
      <View style={[floating, styles.box]}>
        <Touchable
          onPress={() => info.current?.open()}
          style={styles.button}
          accessibilityLabel={translate('referenciel_about')}
        >
          <View style={styles.disc}>
            <InfoIcon width={scale(13)} height={scale(13)} color={color.greyishBrown} />
          </View>
        </Touchable>
        <Divider height={1} color={color.alto} />
        <Touchable
          onPress={setRegion}
          style={styles.button}
          accessibilityLabel={translate('map_recentre')}
        >
          <Icon
            name={regionChanged ? 'navigation-variant-outline' : 'navigation-variant'}
            size={scale(20)}
            color={color.pizazz}
          />
        </Touchable>
      </View>
      <BottomSheet ref={info} height={500} header={<SheetTitle title="referenciel_about" />}>
        <View style={styles.text}>
          <InfoParagraph text={['text', 'referenciel_info']} />
        </View>
      </BottomSheet>
    </>
  );
}

/**
 * Used for width and height, so both touchables stay square on any screen size.
 */
const buttonSize = scale(44);

const styles = StyleSheet.create({
  box: {
    bottom: verticalScale(60),
    end: scale(16.5),
    borderRadius: scale(10),
  },
  button: {
    width: buttonSize,
    height: buttonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: disc(24, color.lightGrey),
  text: { padding: scale(20) },
});
