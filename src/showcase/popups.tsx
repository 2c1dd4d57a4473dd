/*
 * Puts a button in front of each sample pop-up and prints which answer was given. `shown` names
 * the pop-up that is up, so opening one excludes the others. The handlers made by `close` clear
 * that name and record the button's word in `answer`. The `two` sample also reads `answer`, which
 * makes it depend on what was pressed before.
 */
import { useState } from 'react';
import { Button, Text } from 'react-native';
import { AlertIcon } from '../assets/popups/AlertIcon';
import { PopUpIconNames } from '../assets/popups/PopUpIconNames';
import { translate } from '../core/i18n/translate';
import { color } from '../core/theme/color';
import { scale } from '../core/theme/windowDimensions';
import { LSAlert } from '../ui/popups/LSAlert';
import { LSModal } from '../ui/popups/LSModal';
import { SaveUpdatesPopUp } from '../ui/popups/SaveUpdatesPopUp';
import { SuccessAlert } from '../ui/popups/SuccessAlert';

/**
 * Each name is at once a button title and the value its pop-up is compared with.
 */
type Shown =
  'delete' | 'two' | 'cancel' | 'noDocs' | 'alert' | 'question' | 'long' | 'save' | 'success';

export default function PopUps() {
  const [shown, setShown] = useState<Shown>();
  // Also steers the `two` pop-up. With no answer yet it asks about `a.pdf`; the first press stores
  // `b.pdf` and leaves it open with the new name, and the second closes it with `tout`. After an
  // earlier answer such as `ok`, it shows that word as the file name and closes on the first
  // press.
  const [answer, setAnswer] = useState('');
  // Called while rendering, it changes nothing and returns the handler. This is why `two`, which
  // decides at press time, has to call the result as well: `close('tout')()`.
  const close = (button: string) => () => {
    setShown(undefined);
    setAnswer(button);
  };
  // A plain function that returns an element, not a component, so it is called in braces next to
  // the pop-up it opens. The type restricts it to known names.
  const open = (popUp: Shown) => <Button title={popUp} onPress={() => setShown(popUp)} />;
  // All pop-ups stay rendered and only their flag changes. The `long` one repeats its message 30
  // times, each on its own line, to show an alert with far more text than usual.
  return (
    <>
      <Text>Réponse : {answer}</Text>
      {open('delete')}
      <LSModal
        showModal={shown === 'delete'}
        iconName={AlertIcon}
        title={translate('pec_missing_docs_pop_delete_file_title')}
        infoText={translate('pec_missing_docs_confirm_deleting', 'ordonnance-mars.pdf')}
        firstButton={translate('delete')}
        firstButtonFunction={close('supprimer')}
        firstButtonColor={color.pomegranate}
        secondButton={translate('cancel')}
        secondButtonFunction={close('annuler')}
        secondButtonColor={color.emperor}
        accessibilityLabel="delete_pop_up"
      />
      {open('two')}
      <LSModal
        showModal={shown === 'two'}
        iconName={AlertIcon}
        title={translate('pec_missing_docs_pop_delete_file_title')}
        infoText={translate('pec_missing_docs_confirm_deleting', answer || 'a.pdf')}
        firstButton={translate('delete')}
        firstButtonFunction={() => (answer ? close('tout')() : setAnswer('b.pdf'))}
      />
      {open('cancel')}
      <LSModal
        showModal={shown === 'cancel'}
        svgIcon
        svgIconName={PopUpIconNames.rereIconForCanceling}
        svgWidth={scale(30)}
        svgHeight={scale(30)}
        SvgColor={color.carnation}
        title={translate('doctor_detail_screen_canceling_title')}
        infoText={translate('doctor_detail_screen_canceling_description')}
        firstButton={translate('yes')}
        firstButtonFunction={close('oui')}
        firstButtonColor={color.pomegranate}
        secondButton={translate('no')}
        secondButtonFunction={close('non')}
        secondButtonColor={color.forestGreen}
      />
      {open('noDocs')}
      <LSModal
        showModal={shown === 'noDocs'}
        svgIcon
        svgIconName={PopUpIconNames.noDocs}
        svgWidth={scale(51)}
        svgHeight={scale(43)}
        title={translate('dashboard_no_docs_pop_up_title')}
        infoText={translate('dashboard_no_docs_pop_up_text', 'remboursement')}
        firstButton={translate('ok')}
        firstButtonFunction={close('ok')}
        firstButtonColor={color.darkPastelGreen}
      />
      {open('save')}
      <SaveUpdatesPopUp
        show={shown === 'save'}
        update={close('sauvegarder')}
        cancel={close('non')}
        code={translate('amc_update_confirm_pop_up_code')}
      />
      {open('success')}
      <SuccessAlert
        show={shown === 'success'}
        title={translate('forgot_password_success_pop_up_title')}
        text={translate('change_id_success_text_pop_up', '0612345678')}
        button={translate('forgot_password_success_pop_up_button')}
        onPress={close('connecter')}
      />
      {open('alert')}
      <LSAlert
        show={shown === 'alert'}
        message={translate('api_error_serveur')}
        confirmation
        onClickFirstButton={close('ok')}
      />
      {open('question')}
      <LSAlert
        show={shown === 'question'}
        title={translate('api_error_title')}
        message={translate('api_error_serveur')}
        firstButtonLabel={translate('no')}
        onClickFirstButton={close('non')}
        secondButtonLabel={translate('yes')}
        onClickSecondButton={close('oui')}
      />
      {open('long')}
      <LSAlert
        show={shown === 'long'}
        message={`${translate('api_error_serveur')}\n`.repeat(30)}
        firstButtonLabel={translate('alert_close')}
        onClickFirstButton={close('fermer')}
      />
    </>
  );
}
