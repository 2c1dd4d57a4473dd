/*
 * Frames the bank account pages with a header, a scrolling body, the caller's dialogs and the
 * error of a request. Only the body sits inside the loading indicator, which is why the arrow and
 * the clock stay usable during a load. Dialogs and errors are siblings of the body, so they do not
 * scroll with it. The page starts no request itself and shows only what the caller passes in.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderIconNames } from '../../../../assets/icons/HeaderIcons';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { Requests } from '../../../../core/requests/useRequests';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { FieldScroller } from '../../../../platform/keyboard';
import { LoadingIndicator } from '../../../../ui/basics/LoadingIndicator';
import { RequestError } from '../../../../ui/errors/RequestError';
import { barRadius } from '../../../../ui/headers/bar';
import { LsHeader } from '../../../../ui/headers/LsHeader';
import { margin } from '../../../../ui/pages/margin';

type Props = {
  title: TextKey;
  /** The arrow was pressed. */
  onBack: () => void;
  /** Shows the past requests. Without it there is no clock. */
  onHistory?: () => void;
  isLoading?: boolean;
  /**
   * This must come from the same `useRequests` call that the page loads and sends through, or its
   * failures would not show here.
   */
  requests: Pick<Requests, 'errorApiResponse' | 'hideError'>;
  /** What opens over the page. */
  dialogs?: ReactNode;
  children: ReactNode;
};

/** A page about the member's bank account. Its head can be used while it waits. */
export function RibPage({ title, isLoading, requests, dialogs, children, ...head }: Props) {
  // The inset pads the content and not the screen, so the last card can scroll clear of the bottom
  // edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <LsHeader
        title={translate(title)}
        pop={head.onBack}
        rightIcon={head.onHistory && HeaderIconNames.clockHistoryIcon}
        rightWidthIcon={scale(24)}
        rightHeightIcon={scale(24)}
        onRightIconPress={head.onHistory}
        additionalStyle={styles.head}
      />
      <View style={styles.body}>
        <LoadingIndicator isLoading={isLoading}>
          <FieldScroller
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + scale(24) }]}
          >
            {children}
          </FieldScroller>
        </LoadingIndicator>
      </View>
      {dialogs}
      <RequestError requests={requests} />
    </View>
  );
}

/**
 * The body moves up by `barRadius` and its content is padded by the same amount, so change both
 * together. The content then starts `scale(24)` below the head, which needs its `zIndex` because
 * the body is drawn after it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.alabaster },
  head: { zIndex: 1 },
  // It reaches under the round corners of the head.
  body: { flex: 1, marginTop: -barRadius },
  content: { gap: scale(28), paddingTop: barRadius + scale(24), paddingHorizontal: margin },
});
