import { Fragment, type ReactNode, type Ref } from 'react';
import { ScrollView, type ScrollViewInstance, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Requests } from '../../../../core/requests/useRequests';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { LoadingIndicator } from '../../../../ui/basics/LoadingIndicator';
import { RequestError } from '../../../../ui/errors/RequestError';
import { Settling } from '../../../../ui/layer/Settling';
import { FolderHead, type FolderHeadProps, headRadius } from './FolderHead';

type Props = FolderHeadProps & {
  /** While the page waits: its body is covered, or gives way. The head can always be used. */
  wait?: 'over' | 'instead';
  /** Each tab opens at its top. */
  scroller?: Ref<ScrollViewInstance>;
  requests: Pick<Requests, 'errorApiResponse' | 'hideError'>;
  /** Surveys, pop-ups and sheets: they stay when the body goes. */
  dialogs: ReactNode;
  /** The cards of the tab, one under the other; nothing until the folder is loaded. */
  children: ReactNode;
};

/** The page of a folder: a green head with two tabs over a column of cards. */
export function FolderPage({ wait, scroller, requests, dialogs, children, ...head }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <FolderHead {...head} />
      <View style={styles.body}>
        <LoadingIndicator isLoading={wait !== undefined}>
          <Fragment key={head.view}>
            <ScrollView
              ref={scroller}
              // Out of sight, it keeps its place for a member who has to send again.
              style={wait === 'instead' && styles.hidden}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={[styles.cards, { paddingBottom: bottom + scale(24) }]}
            >
              {children}
            </ScrollView>
            <Settling />
          </Fragment>
        </LoadingIndicator>
      </View>
      {dialogs}
      <RequestError requests={requests} />
    </View>
  );
}

/** In what scrolls: it reaches under the round corners of the head. */
export const firstCardTop = headRadius + scale(16);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.alabaster },
  body: { flex: 1, marginTop: -headRadius },
  hidden: { opacity: 0 },
  cards: {
    gap: scale(16),
    paddingTop: firstCardTop,
    paddingHorizontal: scale(16),
  },
});
