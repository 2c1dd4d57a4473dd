import type { ReactNode, Ref } from 'react';
import {
  type HostInstance,
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { JourneyHead } from '../../../ui/pages/JourneyHead';
import { margin } from '../../../ui/pages/margin';

type Props = {
  back: () => void;
  /** How far the form has come, if it has several steps. */
  progress?: ReactNode;
  /** A `JourneyTitle`. */
  title: ReactNode;
  /** What the fields are for. */
  introduction: string;
  /** Of a question that changes with the step: it is the title then. */
  introductionRef?: Ref<HostInstance>;
  scroller?: Ref<ScrollViewInstance>;
  /** A `FormPanel` and what follows it. */
  children: ReactNode;
};

/** A form that goes to the insurer. */
export function FormPage({ back, progress, title, introduction, ...props }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <JourneyHead back={back} progress={progress}>
        {title}
      </JourneyHead>
      <KeyboardAvoidingView behavior="padding" style={styles.body}>
        <ScrollView
          ref={props.scroller}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + scale(20) }]}
        >
          <Text
            ref={props.introductionRef}
            role={props.introductionRef ? 'heading' : undefined}
            style={styles.introduction}
          >
            {introduction}
          </Text>
          {props.children}
        </ScrollView>
      </KeyboardAvoidingView>
    </>
  );
}

/** Frames the fields. */
export const FormPanel = ({ children }: { children: ReactNode }) => (
  <View style={styles.panel}>{children}</View>
);

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: {
    flexGrow: 1,
    gap: scale(20),
    paddingTop: scale(28),
    paddingHorizontal: margin,
  },
  introduction: {
    // Clear of the head's corner.
    marginEnd: scale(24),
    ...font.semiBold,
    fontSize: scale(17),
    lineHeight: scale(24),
    color: color.mineShaft,
  },
  panel: {
    gap: scale(16),
    padding: scale(16),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
  },
});
