/*
 * Shows an apology when the certificate could not be had, for as long as its owner says so.
 */
import { SadEmoji } from '../../../../assets/popups/SadEmoji';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { LSModal } from '../../../../ui/popups/LSModal';

/**
 * The popup keeps no state: its button only calls `hideDownloadingError`, and it goes once the
 * owner sets `downloadingError` to false.
 */
type Props = { downloadingError: boolean; hideDownloadingError: () => void };

/** Tells a member that the insurer has no certificate for him. */
export const CertificateAlert = ({ downloadingError, hideDownloadingError }: Props) => (
  <LSModal
    showModal={downloadingError}
    iconName={SadEmoji}
    title={translate('profil_dowload_lettre_sorry')}
    infoText={translate('profil_dowload_lettre_error')}
    firstButton={translate('ok')}
    firstButtonColor={color.darkPastelGreen}
    firstButtonFunction={hideDownloadingError}
  />
);
