/*
 * Draws a round button in the corner of the list and, once it is pressed, a menu laid over the
 * window. One flag decides whether the menu exists. OverElement supplies the place of the round
 * button, from which the menu's own close button gets its position. One action opens the
 * information sheet over the open menu, the other closes the menu and goes on to create a claim.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, type HostInstance, StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';
import { InfoSheet } from '../../../../ui/infoSheet/InfoSheet';
import { Dialog } from '../../../../ui/layer/Dialog';
import { OverElement } from '../../../../ui/layer/OverElement';
import { useAppearance } from '../../../../ui/layer/useAppearance';
import { useLayerBack } from '../../../../ui/layer/useLayerBack';
import { amcInfo } from '../amcInfo';

type Props = { navigateToAmcCreation: () => void };

/** The button over the list, and the two actions that it opens. */
export function AddAmcFloatingButtons({ navigateToAmcCreation }: Props) {
  const [floatingButtonClosed, setClosed] = useState(true);
  // OverElement finds the place of the button through this ref. The view is marked as not
  // collapsable because Android may otherwise flatten it away, leaving nothing to measure.
  const button = useRef<HostInstance>(null);
  // The sheet is rendered beside the menu, not inside it, so it does not vanish when the menu
  // closes.
  const infoSheet = useRef<BottomSheetHandle>(null);
  const onClose = () => setClosed(true);

  return (
    <>
      <View ref={button} style={styles.corner} collapsable={false}>
        <RoundButton icon="plus" label="more_actions" onPress={() => setClosed(false)} />
      </View>
      {!floatingButtonClosed && (
        <OverElement element={button}>
          {({ y, height }, window) => (
            <Menu bottom={window.height - y - height} onClose={onClose}>
              <Action
                icon="information-variant"
                label="add-amc-floating-botton-more-info-label"
                onPress={() => {
                  // This action leaves the menu open, so the member finds it again after closing
                  // the sheet.
                  fireTag(AnalyticsTags.amcPartsToProvide);
                  infoSheet.current?.open();
                }}
              />
              <Action
                icon="folder-plus-outline"
                label="add-amc-floating-botton-add-doc-label"
                onPress={() => {
                  // Closes the menu before leaving, as the list stays mounted under the pushed
                  // screen and would otherwise still show it on the way back.
                  onClose();
                  navigateToAmcCreation();
                }}
              />
            </Menu>
          )}
        </OverElement>
      )}
      <InfoSheet ref={infoSheet} title="add-amc-docs-info-title" tabs={amcInfo} />
    </>
  );
}

/**
 * The bottom is the distance from the lower edge of the window to that of the round button. In a
 * window 800 high, a button at y 680 with a height of 53 gives 800 - 680 - 53 = 67.
 */
type MenuProps = { bottom: number; onClose: () => void; children: ReactNode };

/** Covers everything; its last button lies where the one was that opened it. */
function Menu({ bottom, onClose, children }: MenuProps) {
  // The menu is mounted only while it is open, so the constant true makes it fade in at once.
  // Closing unmounts it, without a fade out.
  const { progress } = useAppearance(true, 200);
  useLayerBack(onClose);
  return (
    <Animated.View style={[styles.backdrop, { opacity: progress }]}>
      <Dialog role="dialog" label={translate('more_actions')} style={[styles.menu, { bottom }]}>
        {children}
        <RoundButton icon="close" label="alert_close" onPress={onClose} />
      </Dialog>
    </Animated.View>
  );
}

/**
 * Shared by both kinds of button: Action writes the label out, while RoundButton gives it to
 * screen readers, having only an icon to show.
 */
type ActionProps = { icon: IconName; label: TextKey; onPress: () => void };

const Action = ({ icon, label, onPress }: ActionProps) => (
  <Touchable onPress={onPress} style={styles.action}>
    <Text style={styles.label}>{translate(label)}</Text>
    <View style={[styles.circle, styles.white]}>
      <Icon name={icon} size={scale(26)} color={color.forestGreen} />
    </View>
  </Touchable>
);

const RoundButton = ({ icon, label, onPress }: ActionProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={translate(label)}
    style={[styles.circle, styles.green]}
  >
    <Icon name={icon} size={scale(28)} color={color.white} />
  </Touchable>
);

/**
 * Rounded before it is halved for the radius, so that width, height and radius agree: a size of 58
 * gets a radius of 29.
 */
const size = Math.round(scale(53));

/**
 * The end of the menu must equal that of the corner: together with the alignment to flex-end it
 * puts the close button right over the plus. Using start and end instead of left and right keeps
 * this true in right-to-left layouts.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', end: scale(15), bottom: scale(15) },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: color.emperorWith85Opacity },
  menu: {
    position: 'absolute',
    start: scale(15),
    end: scale(15),
    alignItems: 'flex-end',
    gap: scale(16),
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: scale(14) },
  label: { flexShrink: 1, ...font.semiBold, fontSize: scale(15), color: color.white },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: size,
    height: size,
    borderRadius: size / 2,
    boxShadow: `0 ${scale(2)}px ${scale(8)}px ${color.blackWithLightOpacity}`,
  },
  green: { backgroundColor: color.forestGreen },
  white: { backgroundColor: color.white },
});
