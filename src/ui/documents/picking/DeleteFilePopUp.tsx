/*
 * Words an `LSModal` as a question about one file: the first button calls `close`, the second
 * `remove`. Whether it shows is decided by the owner through `isShown`.
 */
import { AlertIcon } from '../../../assets/popups/AlertIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { LSModal } from '../../popups/LSModal';

type Props = {
  fileName: string;
  isShown: boolean;
  close: () => void;
  /**
   * `close` is not called along with it, so the owner has to end `isShown` after a removal too.
   */
  remove: () => void;
  /**
   * Handed to the modal as its accessibility label.
   */
  testID?: string;
};

/** Asks whether a file is to go. */
export const DeleteFilePopUp = ({ fileName, isShown, close, remove, testID }: Props) => (
  <LSModal
    accessibilityLabel={testID}
    showModal={isShown}
    iconName={AlertIcon}
    title={translate('pec_missing_docs_pop_delete_file_title')}
    infoText={translate('pec_missing_docs_confirm_deleting', fileName)}
    firstButton={translate('remote_config_cancel_button')}
    firstButtonFunction={close}
    firstButtonColor={color.emperor}
    secondButton={translate('delete')}
    secondButtonFunction={remove}
    secondButtonColor={color.pomegranate}
  />
);
