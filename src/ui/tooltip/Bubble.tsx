/*
 * Draws a bubble with an arrow beside an element of the window, and catches the touches around it.
 * It takes two passes: the layout event gives the bubble's size, then `bubblePlace` works out the
 * side, the position and the arrow's tip from that size, the target, the window and the safe area.
 * Touches outside, the back button and "OK" all end in `hideToolTip`; the owner has to take the
 * bubble away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { isRTL } from '../../core/i18n/i18n';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { Touchable } from '../buttons/Touchable';
import type { Box, Size } from '../layer/OverElement';
import { useLayerBack } from '../layer/useLayerBack';
import { useRestingSize } from '../layer/useRestingSize';
import { arrow, bubblePlace, cornerRadius, edgeMargin, type Side } from './bubblePlace';

export type BubbleProps = {
  title?: string;
  description?: string;
  /** Asked for by "OK", the back button and any touch outside the bubble and its element. */
  hideToolTip?: () => void;
  placement?: Side;
  showButton?: boolean;
};

/**
 * Both must be measured from the same origin. Read from the right, a target at 180, 14 wide, in a
 * window of 393 starts at 393 - 180 - 14 = 199.
 */
type Props = BubbleProps & { target: Box; window: Size };

export function Bubble({ target, window, hideToolTip, placement = 'top', ...content }: Props) {
  // A width of 0 means not measured yet: the bubble is then transparent but still laid out, so
  // that its layout event can come.
  const [size, onLayout] = useRestingSize();
  const bars = useSafeAreaInsets();
  // What is drawn follows the `side` that comes back, not the `placement` asked for.
  const { side, x, y, tip } = bubblePlace(target, size, window, bars, placement);
  /** Styles count from the side that is read from. */
  const start = (left: number, width: number, whole: number) =>
    isRTL() ? whole - left - width : left;

  useLayerBack(hideToolTip);

  // With `top` the arrow comes after the content and points down, with `bottom` before it and
  // points up. Its margin counts within the bubble, hence `size.width` as the whole.
  const pointer = (
    <View style={{ marginStart: start(tip, arrow.width, size.width) }}>
      <Svg aria-hidden {...arrow} viewBox="0 0 13 9">
        <Path d={side === 'top' ? 'M0 0H13L6.5 9Z' : 'M0 9H13L6.5 0Z'} fill={color.forestGreen} />
      </Svg>
    </View>
  );
  // Later siblings lie on top. The first view takes touches all over the window; the second covers
  // the element, so that a touch there does not reach the first and hide the bubble.
  // `collapsable={false}` keeps these views, which draw nothing, from being flattened away.
  return (
    <>
      <View
        style={StyleSheet.absoluteFill}
        collapsable={false}
        // A swipe, too: it was meant for the page.
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => hideToolTip?.()}
        onResponderTerminate={() => hideToolTip?.()}
      />
      <View
        collapsable={false}
        style={{
          position: 'absolute',
          top: target.y,
          start: start(target.x, target.width, window.width),
          width: target.width,
          height: target.height,
        }}
      />
      <View
        onLayout={onLayout}
        style={[
          styles.bubble,
          { top: y, start: start(x, size.width, window.width) },
          size.width === 0 && styles.unmeasured,
        ]}
      >
        {side === 'bottom' && pointer}
        <Content {...content} hideToolTip={hideToolTip} />
        {side === 'top' && pointer}
      </View>
    </>
  );
}

type ContentProps = Omit<BubbleProps, 'placement'>;

/**
 * The button's top margin takes back its padding of 14: 2 - 14 = -12 under a title, 12 - 14 = -2
 * without one. The letters thus stand 2 or 12 below the description, while the area to press
 * reaches over it.
 */
function Content({ title, description, hideToolTip, showButton = true }: ContentProps) {
  return (
    <View style={styles.box}>
      <View style={styles.content}>
        {title && <Text style={styles.strong}>{title}</Text>}
        <Text style={styles.description}>{description}</Text>
        {showButton && (
          <Touchable
            onPress={hideToolTip}
            style={[styles.button, { marginTop: (title ? 2 : 12) - reach }]}
            testID="hide_tooltip_button"
          >
            <Text style={styles.strong}>{translate('ok')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/** A finger needs more room than the two letters of the button. */
const reach = 14;

/**
 * `unmeasured` stands last in the bubble's list, so its `start` replaces the computed one until a
 * width is known.
 */
const styles = StyleSheet.create({
  bubble: { position: 'absolute', maxWidth: '100%' },
  unmeasured: { opacity: 0, start: edgeMargin },
  box: { padding: 12, borderRadius: cornerRadius, backgroundColor: color.forestGreen },
  content: { maxWidth: 200 },
  strong: { ...font.bold, fontSize: 11, color: color.white },
  description: {
    marginTop: 4,
    ...font.regular,
    fontSize: 11,
    color: color.white,
  },
  button: { alignSelf: 'flex-end', padding: reach, margin: -reach },
});
