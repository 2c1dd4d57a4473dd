import { translate } from '../../../../core/i18n/translate';
import { NoticePopUp } from '../../kit/NoticePopUp';

type Props = { showModal: boolean; phone: string | null; cancelModal: () => void };

/** Reminds a visitor, before he sends, that his number is how he will be reached. */
export const ConfirmPhoneNumberPopUp = ({ showModal, phone, cancelModal }: Props) => (
  <NoticePopUp
    show={showModal}
    title="confirmation"
    text={translate('pec_offline_page_confirm_phone_pop_up_text', phone)}
    button="ok"
    close={cancelModal}
    testIDs={{
      title: 'pec_offline_page_confirm_phone_title',
      text: 'pec_offline_page_confirm_phone_pop_up_text',
      button: 'pec_offline_page_confirm_ok_button',
    }}
  />
);
