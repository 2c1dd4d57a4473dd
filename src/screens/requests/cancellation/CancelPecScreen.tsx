/*
 * Lets a member cancel a prior approval: the request concerned, a reason and the conditions stand
 * on one scrolling page, with a button that opens a confirmation. `useCancelPec` owns the form and
 * the sending, and this screen adds just whether the confirmation is open. Confirming calls
 * `cancelPec`, and once `success` is set the page gives way to a result. Without `data` nothing is
 * drawn, and the hook isn't run either.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { PecDetail } from '../../../core/server/records/pec';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { FieldScroller } from '../../../platform/keyboard';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { Button } from '../../../ui/buttons/Button';
import { RequestError } from '../../../ui/errors/RequestError';
import { Icon } from '../../../ui/icon/Icon';
import { Settling } from '../../../ui/layer/Settling';
import { JourneyHead } from '../../../ui/pages/JourneyHead';
import { JourneyTitle } from '../../../ui/pages/JourneyTitle';
import { margin } from '../../../ui/pages/margin';
import { LSModal } from '../../../ui/popups/LSModal';
import { ConditionsForm } from './ConditionsForm';
import { canProgress, shouldBeCanceledAuto } from './cancelRules';
import { MotifForm } from './MotifForm';
import { PecDetailsCard } from './PecDetailsCard';
import { CanceledAuto, WillBeCanceled } from './results';
import { type CancelPecProps, useCancelPec } from './useCancelPec';

/** Where a member withdraws a prior approval that he no longer needs. */
export const CancelPecScreen = (props: CancelPecProps) =>
  props.data && <Cancellation {...props} element={props.data} />;

/**
 * Split from `CancelPecScreen` so that the hook gets a request that is certainly there, without
 * calling hooks behind a condition.
 */
function Cancellation({ element, ...props }: CancelPecProps & { element: PecDetail }) {
  const { form, onChange, ...cancellation } = useCancelPec(element, props);
  const { success } = cancellation;
  const [isConfirming, setConfirming] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // Decides the button's colours and whether it has a press handler, so the confirmation can't be
  // opened from an incomplete form.
  const isReady = canProgress(form);
  const look = isReady ? color.forestGreen : color.alto;
  // Chosen from the state the request had when it was passed in, not from the server's answer to
  // the cancellation. The capital letter matters: JSX would take a lower-case name for a built-in
  // element.
  const Result = shouldBeCanceledAuto(element.etatPec) ? CanceledAuto : WillBeCanceled;

  // The alert, the survey, the loading indicator and the error message sit outside the success
  // branch, so they stay mounted when the form is replaced by the result. `Settling` is the
  // exception: its key goes with `success`, so React mounts a new one when that value changes.
  return (
    <View style={styles.screen}>
      {success ? (
        <Result refresh={cancellation.finish} />
      ) : (
        <>
          <JourneyHead cancel={cancellation.cancelPage}>
            <JourneyTitle
              line={translate('cancel_pec_top_bar_title')}
              title={translate('cancel_pec_top_bar_subtitle')}
            />
          </JourneyHead>
          <FieldScroller
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.page, { paddingBottom: bottom + scale(20) }]}
          >
            <Section title="cancel_pec_concerned_pec_title">
              <PecDetailsCard data={element} {...cancellation.patient} />
            </Section>
            <Section title="cancel_pec_motif_form_title">
              <MotifForm
                choosedMotif={form.choosedMotif}
                othersInput={form.othersInput}
                selectMotif={(motif) => onChange('choosedMotif', motif)}
                onChangeOthersInputs={(text) => onChange('othersInput', text)}
              />
            </Section>
            <Section title="cancel_pec_accept_conditions">
              <ConditionsForm
                accepted={form.accepted}
                acceptConditions={cancellation.acceptConditions}
              />
            </Section>
            <Button
              title={translate('validate_canceling_pec')}
              titleColor={isReady ? color.white : color.mineShaft}
              backgroundColor={look}
              borderColor={look}
              onPress={isReady ? () => setConfirming(true) : undefined}
              accessibilityLabel="validate_canceling_pec"
            />
          </FieldScroller>
        </>
      )}
      <ConfirmationAlert
        isShown={isConfirming}
        close={() => setConfirming(false)}
        confirm={cancellation.cancelPec}
      />
      {cancellation.survey}
      <LoadingIndicator isLoading={cancellation.isLoading} />
      <RequestError requests={cancellation} />
      <Settling key={String(success)} />
    </View>
  );
}

/**
 * Takes a text key and translates it itself, so callers pass keys, not finished text. The heading
 * role lets screen readers announce the title as a heading.
 */
const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.title}>
      {translate(title)}
    </Text>
    {children}
  </View>
);

/**
 * `close` just hides the alert; `confirm` starts the cancellation and doesn't hide anything
 * itself.
 */
type AlertProps = { isShown: boolean; close: () => void; confirm: () => void };

/**
 * The first button backs out, and the second, in red, goes through with it. The second takes its
 * label from a text key named after the registration date picker, so rewording that entry changes
 * this button too.
 */
const ConfirmationAlert = ({ isShown, close, confirm }: AlertProps) => (
  <LSModal
    showModal={isShown}
    iconName={TrashCan}
    title={translate('cancel_pec_confirmation_title')}
    infoText={translate('cancel_pec_confirmation_message')}
    firstButton={translate('no')}
    firstButtonFunction={close}
    firstButtonColor={color.emperor}
    secondButton={translate('registration_confirm_datepicker')}
    secondButtonFunction={() => {
      // Closed first, so the alert is already on its way out when the cancellation starts and its
      // button doesn't stay up to be pressed again.
      close();
      confirm();
    }}
    secondButtonColor={color.red}
  />
);

/**
 * Passed to the modal as a component, not an element: the modal supplies the width, which becomes
 * the icon's size.
 */
const TrashCan = ({ width }: { width: number }) => (
  <Icon name="trash-can-outline" size={width} color={color.carnation} />
);

/**
 * The bottom padding of the page is missing here because it depends on the safe area, and is added
 * when the screen renders.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.alabaster },
  page: { gap: scale(24), paddingTop: scale(28), paddingHorizontal: margin },
  section: { gap: scale(10) },
  title: {
    ...font.bold,
    fontSize: scale(14),
    textTransform: 'uppercase',
    color: color.greyishBrown,
  },
});
