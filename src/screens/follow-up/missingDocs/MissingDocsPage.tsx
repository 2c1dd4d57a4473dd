import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CancelIcon } from '../../../assets/popups/CancelIcon';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { LightGreenButton } from '../../../ui/buttons/LightGreenButton';
import { cardStyles } from '../../../ui/documents/missingDocs/cardStyles';
import { MissingDocCard } from '../../../ui/documents/missingDocs/MissingDocCard';
import { UploadDialogs } from '../../../ui/documents/picking/UploadDialogs';
import type { UploadPopUpsProps } from '../../../ui/documents/picking/UploadPopUps';
import { ErrorApiModal, type ErrorApiModalProps } from '../../../ui/errors/ErrorApiModal';
import { margin } from '../../../ui/pages/margin';
import { LSModal } from '../../../ui/popups/LSModal';
import { NavigationBar, NavigationBarTypes } from '../kit/page/NavigationBar';
import { LenghtDocsView } from './LenghtDocsView';
import type { PecInfoCardProps } from './PecInfoCard';
import { Submited } from './Submited';
import { type MissingDocsProps, type MissingDocsRules, useMissingDocs } from './useMissingDocs';

type Props = MissingDocsProps & {
  rules: MissingDocsRules;
  /** Shows the folder. */
  Card: ComponentType<PecInfoCardProps>;
  /** The documents are called missing on the buttons that add them. */
  isMissingDoc?: boolean;
  /** Beside the arrow while the page loads. */
  backText?: TextKey;
  /** The title of "Envoyer" while a document is missing. */
  idleColor?: string;
  /** The button that gives the visit up. */
  giveUpText: TextKey;
  retries?: UploadPopUpsProps['retries'];
  /** Shows that the documents could not be sent, in place of the usual alert. */
  SendingError?: ComponentType<ErrorApiModalProps>;
  /** The button of the last page was pressed. */
  submitButton: () => void;
  survey?: ReactNode;
};

/** Where a member sends the documents that the insurer asks for: one card for each of them. */
export function MissingDocsPage(props: Props) {
  const { rules, Card, SendingError = ErrorApiModal } = props;
  const { requests, folder, uploads, ...actions } = useMissingDocs(rules, props);
  const { isLoading, errorApiResponse, hideError } = requests;
  const { top, bottom } = useSafeAreaInsets();
  if (actions.submitedSuccess) {
    return (
      <>
        <Submited onPressButton={props.submitButton} />
        {props.survey}
      </>
    );
  }

  const Failure = folder ? SendingError : ErrorApiModal;
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.head, { paddingTop: top }]}>
        {uploads.fileIds.length > 0 && !isLoading ? (
          <NavigationBar addCancelIcon cancel={actions.onCancelOperationPress} />
        ) : (
          <NavigationBar
            type={NavigationBarTypes.push}
            whiteIcons
            leftIconText={isLoading && props.backText ? translate(props.backText) : undefined}
            pop={isLoading ? undefined : actions.onCancelOperationPress}
          />
        )}
      </View>
      {folder && (
        <ScrollView
          // Out of sight, it keeps its place for a member who has to send again.
          style={[styles.page, isLoading && styles.hidden]}
          contentContainerStyle={{ paddingBottom: bottom + scale(24) }}
          bounces={false}
        >
          <View style={styles.count}>
            <LenghtDocsView docsLenght={uploads.slots.length} />
          </View>
          <View style={[cardStyles.page, styles.cards]}>
            <Card {...folder} />
            {uploads.slots.map((slot, index) => (
              <MissingDocCard
                // biome-ignore lint/suspicious/noArrayIndexKey: two documents may have the same label.
                key={index}
                {...slot}
                isMissingDoc={props.isMissingDoc}
                showMissingDocs={slot.showDocs}
                onPressAccordionIcon={() => uploads.toggle(index)}
                onAddButtonPress={() => uploads.chooseSource(index)}
                onPressCancel={uploads.askToRemove}
              />
            ))}
            <LightGreenButton
              title={translate('forgot_password_send_button')}
              idleColor={props.idleColor}
              onPress={uploads.canSend ? actions.submit : undefined}
            />
          </View>
        </ScrollView>
      )}
      <UploadDialogs
        uploads={uploads}
        cancelText="remote_config_cancel_button"
        retries={props.retries}
      />
      <LSModal
        showModal={actions.isGivingUp}
        iconName={CancelIcon}
        title={translate('pec_missing_docs_popUp_cancel_operation_title')}
        infoText={translate('pec_missing_docs_confirm_canceling')}
        firstButton={translate('no')}
        firstButtonFunction={actions.stay}
        firstButtonColor={color.emperor}
        secondButton={translate(props.giveUpText)}
        secondButtonFunction={actions.cancelOpertaion}
        secondButtonColor={color.pomegranate}
      />
      <LoadingIndicator isLoading={isLoading} />
      <Failure
        errorApiResponse={errorApiResponse}
        show={errorApiResponse.showAlert}
        callback={hideError}
      />
    </View>
  );
}

/** The first card stands half on the green. */
const overlap = scale(50);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  head: { backgroundColor: color.forestGreen },
  // It reaches into the green, or a line would show between them.
  page: { marginTop: -1 },
  hidden: { opacity: 0 },
  count: {
    paddingTop: scale(8),
    paddingHorizontal: margin,
    paddingBottom: overlap + scale(16),
    backgroundColor: color.forestGreen,
  },
  cards: { marginTop: -overlap },
});
