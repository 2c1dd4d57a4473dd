/*
 * Holds the two closing pages of a cancellation: one for a cancellation that takes effect at once,
 * one for a request that is still to be checked. They share the button and the size of the
 * drawing, and differ in their texts and in the icon's `isAuto`. Neither decides which of them
 * applies; that is up to the caller.
 */
import { Text } from 'react-native';
import { CancellationIcon } from '../../../assets/requests/CancellationIcon';
import { translate } from '../../../core/i18n/translate';
import { scale } from '../../../core/theme/windowDimensions';
import { LightGreenButton } from '../../../ui/buttons/LightGreenButton';
import { SuccessPage, successTexts } from '../../../ui/pages/SuccessPage';
import { StyledText } from '../../../ui/styledText/StyledText';

/**
 * Called on the press of the button and at no other moment, so leaving the page another way
 * doesn't run it.
 */
type Props = {
  /** The member has read it. */
  refresh: () => void;
};

/** The prior approval is cancelled. */
export const CanceledAuto = ({ refresh }: Props) => (
  <SuccessPage
    drawing={<CancellationIcon isAuto {...drawingSize} />}
    title={translate('cancel_pec_succeded_will_be_canceled_auto_title')}
    button={<UnderstoodButton onPress={refresh} />}
  >
    <Text style={successTexts.statement}>
      {translate('cancel_pec_succeded_will_be_canceled_auto_details')}
    </Text>
  </SuccessPage>
);

/** The insurer looks at the cancellation first. */
export const WillBeCanceled = ({ refresh }: Props) => (
  <SuccessPage
    drawing={<CancellationIcon {...drawingSize} />}
    title={translate('cancel_pec_succeded_will_be_canceled_title')}
    button={<UnderstoodButton onPress={refresh} />}
  >
    <Text style={successTexts.statement}>
      {translate('cancel_pec_succeded_will_be_canceled_subtitle')}
    </Text>
    <StyledText
      text={translate('cancel_pec_succeded_will_be_canceled_details')}
      style={successTexts.text}
    />
  </SuccessPage>
);

/**
 * Both pages use the same title and testID, so the id alone doesn't tell which page is open.
 */
const UnderstoodButton = ({ onPress }: { onPress: () => void }) => (
  <LightGreenButton
    title={translate('create_pec_success_button')}
    onPress={onPress}
    testID="create_pec_success_button"
  />
);

/**
 * Spread into both icons to keep them alike. It can stand below the components because it is read
 * when they render, after the module has loaded.
 */
const drawingSize = { width: scale(64), height: scale(64) };
