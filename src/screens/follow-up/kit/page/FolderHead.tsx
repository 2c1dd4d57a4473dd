/*
 * Draws the green head of a folder's page: a back arrow, a title and two tabs. It keeps no state
 * of its own: `view` comes in from the parent, a tap on a tab goes out through `onView`, and the
 * selected look changes only when the parent passes the new `view` back. `headRadius` is shared
 * with the page so that its body can slide under the round corners.
 */
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '../../../../core/i18n/i18n';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { FolderView } from '../../../../core/navigation/ScreenInputs';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { NavigationBar, NavigationBarTypes } from './NavigationBar';

export type FolderHeadProps = {
  /** What the folder is: stands in capitals under "Détails". */
  title: TextKey;
  /**
   * The first title belongs to view 1 and the second to view 2, so their order matters.
   */
  tabs?: readonly [TextKey, TextKey];
  view: FolderView;
  /**
   * Called on every tap, also on the tab that is already selected.
   */
  onView: (view: FolderView) => void;
  /** The arrow was pressed. The phone's button leaves without asking the page. */
  onBack: () => void;
};

/**
 * `as const` keeps the literal keys and the length of two, which the type of `tabs` demands.
 */
const usualTabs = [
  'amc_details_navbar_status_button',
  'amc_details_navbar_documents_button',
] as const;

export function FolderHead({ title, tabs = usualTabs, ...props }: FolderHeadProps) {
  const { view, onView, onBack } = props;
  // The head pads itself by the top inset, so its green reaches under the status bar while its
  // content stays below it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.head, { paddingTop: top }]}>
      <NavigationBar type={NavigationBarTypes.push} whiteIcons pop={onBack} />
      <View style={styles.titles}>
        <Text style={styles.kind}>{translate('pec_detail_navbar_title')}</Text>
        <Text role="heading" style={styles.title}>
          {translate(title).toLocaleUpperCase(i18n.language)}
        </Text>
      </View>
      <View role="tablist" style={styles.tabs}>
        <Tab title={tabs[0]} isSelected={view === 1} onPress={() => onView(1)} />
        <Tab title={tabs[1]} isSelected={view === 2} onPress={() => onView(2)} />
      </View>
    </View>
  );
}

type TabProps = { title: TextKey; isSelected: boolean; onPress: () => void };

const Tab = ({ title, isSelected, onPress }: TabProps) => (
  <View style={styles.half}>
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={() => {
        // Has to come before `onPress`: it animates the next layout change, which is the one that
        // `onPress` may cause.
        LayoutAnimation.configureNext(change);
        onPress();
      }}
      style={[styles.tab, isSelected && styles.selected]}
    >
      <Text style={[styles.tabTitle, isSelected && styles.selectedTitle]}>{translate(title)}</Text>
    </Touchable>
  </View>
);

/**
 * 100 is in milliseconds, short enough not to hold up the switch.
 */
const change = LayoutAnimation.create(
  100,
  LayoutAnimation.Types.easeOut,
  LayoutAnimation.Properties.scaleXY,
);

/**
 * `FolderPage` pulls its body up by this much and adds it again to the padding over the first
 * card. With 20 up and 20 + 16 of padding, the card starts 16 below the head, all scaled.
 */
export const headRadius = scale(20);

const styles = StyleSheet.create({
  head: {
    // Over the body.
    zIndex: 1,
    gap: scale(8),
    paddingBottom: scale(16),
    borderBottomStartRadius: headRadius,
    borderBottomEndRadius: headRadius,
    backgroundColor: color.forestGreen,
  },
  titles: { gap: scale(2), paddingHorizontal: scale(16) },
  kind: text.onColor,
  title: { ...font.bold, fontSize: scale(20), color: color.white },
  tabs: {
    flexDirection: 'row',
    marginTop: scale(4),
    marginHorizontal: scale(16),
    padding: scale(3),
    borderRadius: scale(22),
    borderWidth: 1,
    borderColor: color.white50Opacity,
    backgroundColor: color.white20Opacity,
  },
  half: { flex: 1 },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(38),
    borderRadius: scale(19),
  },
  selected: { backgroundColor: color.white },
  tabTitle: { ...font.semiBold, fontSize: scale(15), color: color.white },
  selectedTitle: { color: color.forestGreen },
});
