/*
 * Fills NoticePopUp with the fixed texts of a quote and keeps no state: the caller decides when it
 * shows, and a tap anywhere ends in cancelModal.
 */
import { translate } from '../../../../core/i18n/translate';
import { NoticePopUp } from '../../kit/NoticePopUp';

/**
 * cancelModal must turn showModal false, since nothing here hides the pop-up.
 */
type Props = { showModal: boolean; cancelModal: () => void };

/** Says what a quote is for, and what it isn't. */
export const MustKnowPopUp = ({ showModal, cancelModal }: Props) => (
  <NoticePopUp
    show={showModal}
    title="devis_deposit_first_step_must_know_title"
    text={translate('devis_deposit_first_step_must_know_description')}
    button="devis_deposit_first_step_must_know_button"
    close={cancelModal}
    closesAnywhere
    testIDs={{
      title: 'devis_deposit_first_step_must_know_title',
      text: 'devis_deposit_first_step_must_know_description',
      button: 'devis_deposit_first_step_must_know',
    }}
  />
);
