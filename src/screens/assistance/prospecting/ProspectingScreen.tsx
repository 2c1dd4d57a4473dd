/*
 * Shows the prospecting form until the request has gone through, then a success page in its place.
 * The state comes from useProspectingForm: the fields and the consents write to the same form
 * through one onChange, the button reads that form to know whether it is ready, and its press
 * hands over to prospectingRequest. The loading indicator and the error display stand outside the
 * switch, so they stay mounted in both states.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { RequestError } from '../../../ui/errors/RequestError';
import { Settling } from '../../../ui/layer/Settling';
import { JourneyTitle } from '../../../ui/pages/JourneyTitle';
import { FormPage } from '../kit/FormPage';
import { SentPage } from '../kit/SentPage';
import { ProspectingForm } from './ProspectingForm';
import { ProspectingLegalNoticeAcceptance } from './ProspectingLegalNoticeAcceptance';
import { statesNotEmpty } from './prospectingRules';
import { type ProspectingProps, useProspectingForm } from './useProspectingForm';

/** Where somebody without an account asks to be called back about a product. */
export function ProspectingScreen(props: ProspectingProps) {
  // What is left in prospect still holds errorApiResponse and hideError beside isLoading, because
  // RequestError takes the whole object as its requests. Settling below is keyed by isSent: when
  // the key goes from 'false' to 'true', React drops the old instance and mounts a fresh one along
  // with the success page.
  const { form, onChange, isSent, leave, ...prospect } = useProspectingForm(props);
  return (
    <View style={styles.screen}>
      {isSent ? (
        <SentPage
          title="prospecting_form_success_title"
          message="prospecting_form_success_message"
          button="prospecting_form_success_button"
          onPress={leave}
        />
      ) : (
        <FormPage
          back={leave}
          title={
            <JourneyTitle
              line={translate('prospecting_form_sub_title')}
              title={translate('prospecting_form_title')}
              letters="smallCapitals"
            />
          }
          introduction={translate('prospecting_form_description')}
          inputError={prospect.inputError}
        >
          <ProspectingForm form={form} inputError={prospect.inputError} onChange={onChange} />
          <ProspectingLegalNoticeAcceptance
            componentId={props.componentId}
            isLegalMentionSelected={form.isLegalMentionSelected}
            isPermissionSelected={form.isPermissionSelected}
            onChange={onChange}
          />
          <GreenButton
            title={translate('prospecting_form_send_button')}
            isReady={statesNotEmpty(form)}
            onPress={prospect.prospectingRequest}
            testID="prospecting_form_send"
          />
        </FormPage>
      )}
      <LoadingIndicator isLoading={prospect.isLoading} />
      <RequestError requests={prospect} />
      <Settling key={String(isSent)} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
