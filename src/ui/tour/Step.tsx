/*
 * Shows a step as two parts laid over the screen: the backdrop with its hole, and the text placed
 * from that same hole. While ScreensCovered is true nothing is rendered; ShownStep then mounts
 * afresh, so the hole closes in from the whole window again and the text fades in anew.
 */
import { use, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '../../platform/animation';
import { ScreensCovered } from '../layer/LayerHost';
import type { Box, Size } from '../layer/OverElement';
import { Settling } from '../layer/Settling';
import { useLayerBack } from '../layer/useLayerBack';
import { useRestingSize } from '../layer/useRestingSize';
import { Backdrop, moveDuration } from './Backdrop';
import { holeOf, textTop } from './highlight';
import { TooltipComponent } from './TooltipComponent';
import type { Zone } from './TourContext';

type Props = {
  zone: Zone;
  place: Box;
  window: Size;
  isLastStep: boolean;
  handleNext: () => void;
  handleStop: () => void;
};

/** One element highlighted, with its text. A pop-up that comes meanwhile is answered first. */
export const Step = (props: Props) => !use(ScreensCovered) && <ShownStep {...props} />;

/** Only the button leads on. */
function ShownStep({ zone, place, window, ...bubble }: Props) {
  // The text's own height decides its top: with a hole from 300 to 400 in a window of 812, an
  // offset of 100 and a height of 150, it begins at min(500, 638) = 500.
  const [{ height }, onLayout] = useRestingSize();
  const opacity = useRef(new Animated.Value(0)).current;
  const hole = holeOf(place, zone);

  useLayerBack();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step's text appears anew
  useEffect(() => {
    // ShownStep stays mounted from one zone to the next, so without this reset the opacity would
    // still be 1 and the new text would not fade in.
    opacity.setValue(0);
    const appearing = Animated.timing(opacity, {
      toValue: 1,
      duration: moveDuration,
      useNativeDriver,
    });
    appearing.start();
    return () => appearing.stop();
  }, [zone.zone, opacity]);

  return (
    <>
      <Backdrop hole={hole} window={window} />
      <Animated.View
        onLayout={onLayout}
        style={[styles.text, { top: textTop(hole, height, window, zone.tooltipOffset), opacity }]}
        aria-live="polite"
      >
        <TooltipComponent {...bubble} currentStep={zone} />
        <Settling key={zone.zone} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  text: { position: 'absolute', start: 0, end: 0, paddingHorizontal: 24 },
});
