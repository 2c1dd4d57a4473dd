/*
 * Draws the dashed button for the certificate; the download itself is left to `onPress`.
 */
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { dashed } from '../../../../ui/buttons/dashed';
import { LHButtons } from '../../../../ui/buttons/LHButtons';
import { Icon } from '../../../../ui/icon/Icon';

/**
 * `testID` reaches the button as its accessibility label. The props after the `dashed` spread win
 * over it, so their order matters.
 */
type Props = { onPress: () => void; testID?: string };

/** Downloads the member's certificate of affiliation. */
export const CertificateButton = ({ onPress, testID }: Props) => (
  <LHButtons
    {...dashed}
    onPress={onPress}
    accessibilityLabel={testID}
    dividerColor={color.forestGreen}
    icon={<Icon name="file-pdf-box" size={scale(24)} color={color.forestGreen} />}
    title={translate('pec_detail_agreement_letter_button')}
  />
);
