import { type FunctionComponent, memo, type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenParams } from '../core/navigation/navigate';
import { keepFocus } from '../platform/focus';
import { Covered } from '../ui/layer/Covered';
import { useIsOnTop } from '../ui/layer/useIsOnTop';
import { Guarded } from './Guarded';

type Props = ScreenParams & { screen: FunctionComponent<never>; componentId: string };

/** A screen in its place among the others. */
export const Opened = memo(function Opened({ screen, ...inputs }: Props) {
  const Content = screen as FunctionComponent<typeof inputs>;
  return (
    <Reached>
      <Guarded componentId={inputs.componentId}>
        <Content {...inputs} />
      </Guarded>
    </Reached>
  );
});

/** Only the screen on top is reached; the keyboard's focus comes back with it. */
function Reached({ children }: { children: ReactNode }) {
  const isOnTop = useIsOnTop();
  useLayoutEffect(() => (isOnTop ? undefined : keepFocus()), [isOnTop]);
  return (
    <Covered isCovered={!isOnTop} style={styles.screen}>
      {children}
    </Covered>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
