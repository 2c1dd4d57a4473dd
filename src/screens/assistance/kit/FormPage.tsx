import type { ReactNode, Ref } from 'react';
import { type HostInstance, StyleSheet, Text } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { FormBody } from '../../../ui/pages/FormBody';
import { JourneyHead } from '../../../ui/pages/JourneyHead';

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
  /** Of `useForm`. */
  inputError: object;
  /** A `FormPanel` and what follows it. */
  children: ReactNode;
};

/** A form that goes to the insurer. */
export const FormPage = ({ back, progress, title, introduction, ...props }: Props) => (
  <>
    <JourneyHead back={back} progress={progress}>
      {title}
    </JourneyHead>
    <FormBody inputError={props.inputError} style={styles.content}>
      <Text
        ref={props.introductionRef}
        role={props.introductionRef ? 'heading' : undefined}
        style={styles.introduction}
      >
        {introduction}
      </Text>
      {props.children}
    </FormBody>
  </>
);

const styles = StyleSheet.create({
  content: { gap: scale(20), paddingTop: scale(28) },
  introduction: {
    // Clear of the head's corner.
    marginEnd: scale(24),
    ...font.semiBold,
    fontSize: scale(17),
    lineHeight: scale(24),
    color: color.mineShaft,
  },
});
