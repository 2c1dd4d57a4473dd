/*
 * Draws the tabs of a home and a line at their top edge that slides to the current one. The bar
 * holds no selection: a tap goes out through `onSelect`, and the new `current` coming back
 * recolours the buttons and moves the line. The line is not measured from the buttons but placed
 * by `left`, `width` and `offset` of each tab, so these numbers have to match the layout of the
 * row.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isRTL } from '../../../../core/i18n/i18n';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale, verticalScale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { useNativeDriver } from '../../../../platform/animation';
import { OneLine } from '../../../../ui/basics/OneLine';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { HomeTab } from './types';

export type TabBarProps<Key extends string> = {
  /** In reading order. */
  tabs: readonly HomeTab<Key>[];
  /**
   * Must be the key of one of `tabs`: the indicator reads its position from the tab found by it,
   * and would throw without one.
   */
  current: Key;
  /** Also for the tab that is shown already. */
  onSelect: (key: Key) => void;
  /** Else only the current tab shows its name. */
  showsAllLabels?: boolean;
};

/** The tabs at the foot of a home, under a line that slides to the current one. */
export function TabBar<Key extends string>({ tabs, current, ...props }: TabBarProps<Key>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      <View style={styles.row}>
        {tabs.map((tab) => (
          <TabButton key={tab.key} tab={tab} isCurrent={tab.key === current} {...props} />
        ))}
      </View>
      <Indicator tab={tabs.find(({ key }) => key === current)!} />
    </View>
  );
}

type TabButtonProps<Key extends string> = Omit<TabBarProps<Key>, 'tabs' | 'current'> & {
  tab: HomeTab<Key>;
  isCurrent: boolean;
};

/**
 * The translated name is given to screen readers even when it is not drawn, so a tab that shows
 * only its icon still has one.
 */
function TabButton<Key extends string>(props: TabButtonProps<Key>) {
  const { tab, isCurrent, onSelect, showsAllLabels = false } = props;
  const label = translate(tab.label);
  const [width, height] = tab.iconSize;
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isCurrent}
      accessibilityLabel={label}
      testID={tab.ids[0]}
      onPress={() => onSelect(tab.key)}
      style={[styles.button, showsAllLabels && styles.labelledButton]}
    >
      <tab.Icon
        width={width}
        height={height}
        color={isCurrent ? color.forestGreen : color.silver}
      />
      {(isCurrent || showsAllLabels) && (
        <OneLine style={[styles.label, isCurrent && styles.currentLabel]} testID={tab.ids[1]}>
          {label}
        </OneLine>
      )}
    </Touchable>
  );
}

/**
 * Only `offset` is animated; `left` and `width` apply at once, so tabs that differ in these would
 * make the line jump.
 */
function Indicator({ tab: { left, width, offset } }: { tab: HomeTab }) {
  // `start` follows the reading direction but `translateX` does not, so the sign is turned by
  // hand: an offset of 120 becomes -120 from right to left.
  const target = isRTL() ? -offset : offset;
  // Starts at the target, so the line is in place on the first render and slides only on later
  // changes. The ref keeps this one value for the life of the component; a new one on each render
  // would lose the position.
  const tabOffsetValue = useRef(new Animated.Value(target)).current;
  useEffect(() => {
    const slide = Animated.spring(tabOffsetValue, {
      toValue: target,
      useNativeDriver,
      // The list that has just opened would wait for its end before it draws the next cards.
      isInteraction: false,
    });
    slide.start();
    // Stops a slide that is still running before the next begins, or when the bar goes away. A
    // quick second tap then sends the line on from where it is.
    return () => slide.stop();
  }, [tabOffsetValue, target]);
  return (
    <Animated.View
      style={[
        styles.indicator,
        { start: left, width, transform: [{ translateX: tabOffsetValue }] },
      ]}
    />
  );
}

/**
 * In `button` the side padding and the negative margin cancel out, 16 - 16 = 0, so the touch area
 * grows while the icons keep their places. `labelledButton` sets both to 0 because it has a fixed
 * width instead: 0.4 × 400 = 160 in a window 400 wide. `overflow` cuts the sliding line at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  bar: {
    overflow: 'hidden',
    borderTopStartRadius: scale(13),
    borderTopEndRadius: scale(13),
    boxShadow: `0 0 ${scale(15)}px ${color.lightGrey}`,
    backgroundColor: color.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: scale(16) },
  button: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: scale(8),
    paddingVertical: verticalScale(12),
    // A finger needs more room than the drawing.
    paddingHorizontal: scale(16),
    marginHorizontal: scale(-16),
  },
  labelledButton: {
    justifyContent: 'center',
    width: 0.4 * windowDimensions.width,
    marginHorizontal: 0,
    paddingHorizontal: 0,
    paddingVertical: scale(16.5),
  },
  label: { flexShrink: 1, ...font.semiBold, fontSize: verticalScale(12), color: color.lightSilver },
  currentLabel: { color: color.forestGreen },
  indicator: {
    position: 'absolute',
    top: 0,
    height: verticalScale(2),
    borderRadius: verticalScale(1),
    backgroundColor: color.forestGreen,
  },
});
