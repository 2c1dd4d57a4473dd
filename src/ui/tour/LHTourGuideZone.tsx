/*
 * Puts its children in a View and marks that View as a zone of the tour around it, for as long as
 * it is mounted. The tour measures the element later, through the ref.
 */
import { type ReactNode, use, useLayoutEffect, useRef } from 'react';
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native';
import { scale } from '../../core/theme/windowDimensions';
import { TourContext, type Zone } from './TourContext';

type Props = Pick<Zone, 'zone' | 'text' | 'shape'> &
  Partial<Pick<Zone, 'margin' | 'tooltipOffset'>> & {
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

/** Marks what it holds as one of the elements that the screen's tour points at. */
export function LHTourGuideZone(props: Props) {
  const { zone, text, shape, margin = 10, tooltipOffset = scale(100), style, children } = props;
  const { mark } = use(TourContext);
  const element = useRef<HostInstance>(null);
  // `mark` returns its own undo, which React runs on unmount and before marking again, so a
  // changed text replaces the zone instead of adding a second one.
  useLayoutEffect(
    () => mark({ zone, text, shape, margin, tooltipOffset, element }),
    [mark, zone, text, shape, margin, tooltipOffset],
  );
  return (
    <View ref={element} style={style} collapsable={false}>
      {children}
    </View>
  );
}
