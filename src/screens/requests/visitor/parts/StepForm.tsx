/*
 * Lays out a step's fields between a hint and the step's buttons, and gives `FormBody` the
 * journey's errors.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { FormBody } from '../../../../ui/pages/FormBody';
import { FormPanel } from '../../../../ui/pages/FormPanel';
import type { FormStep } from '../pecOfflineValidator';
import type { PecOffline } from '../usePecOffline';
import { StepButtons } from './StepButtons';

type Props = {
  pec: PecOffline;
  /**
   * Has to belong to the fields passed as children: it selects the rules that run when the button
   * is pressed, and a wrong one would check fields that are not on the page.
   */
  step: FormStep;
  /**
   * The hint's text is the same on each step; only this ID tells them apart.
   */
  hintTestID: string;
  /** The fields. */
  children: ReactNode;
};

/** A numbered step with fields. */
export const StepForm = ({ pec, step, hintTestID, children }: Props) => (
  <FormBody inputError={pec.journey.inputError} style={styles.page}>
    <Text style={styles.hint} testID={hintTestID}>
      {translate('pec_offline_page_first_step_to_do')}
    </Text>
    <FormPanel>{children}</FormPanel>
    <StepButtons pec={pec} step={step} />
  </FormBody>
);

/**
 * `lineHeight` comes after the spread so that it overrides any that `text.entry` brings.
 */
const styles = StyleSheet.create({
  page: { gap: scale(20), paddingTop: scale(28) },
  hint: {
    // Clear of the head's corner.
    marginEnd: scale(20),
    ...text.entry,
    lineHeight: scale(21),
  },
});
