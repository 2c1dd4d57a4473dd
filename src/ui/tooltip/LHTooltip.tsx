/*
 * Keeps a ref on a View around the children and, while `toolTipVisible` is true, hands that ref to
 * OverElement. What OverElement passes back, the element's place and the window, goes to Bubble
 * with the caller's other props.
 */
import { type ReactNode, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { OverElement } from '../layer/OverElement';
import { Bubble, type BubbleProps } from './Bubble';

export type LHTooltipProps = BubbleProps & {
  /** What the bubble points at. */
  children: ReactNode;
  toolTipVisible?: boolean;
};

/** A bubble beside an element. Only its owner shows and hides it. */
export function LHTooltip({ children, toolTipVisible = false, ...bubble }: LHTooltipProps) {
  const element = useRef<HostInstance>(null);
  // Without `collapsable={false}`, Android may flatten a View that only lays out its children, and
  // the ref would have no native view to measure.
  return (
    <>
      <View ref={element} style={styles.element} collapsable={false}>
        {children}
      </View>
      {toolTipVisible && (
        <OverElement element={element} isOnlyInSight>
          {(place, window) => <Bubble {...bubble} target={place} window={window} />}
        </OverElement>
      )}
    </>
  );
}

const styles = StyleSheet.create({ element: { flexShrink: 1 } });
