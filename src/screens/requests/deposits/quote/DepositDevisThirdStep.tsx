import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { LHUploadFileCard } from '../../../../ui/documents/uploadCard/LHUploadFileCard';
import { FormBody } from '../../../../ui/pages/FormBody';
import type { CheckedForm } from '../amcDepositFormValidator';
import { DepositSummary } from '../DepositSummary';
import { documentTexts } from '../documentTexts';
import { DevisStepButton } from './DevisStepButton';
import type { DevisDeposit } from './useDevisDeposit';
import { words } from './words';

type Props = { quote: DevisDeposit; form: CheckedForm };

/** The documents of the quote. */
export const DepositDevisThirdStep = ({ quote, form }: Props) => (
  <FormBody style={documentTexts.page}>
    <DepositSummary photo={quote.member.avatar} form={form} words={words} />
    <Text
      role="heading"
      style={[documentTexts.title, styles.smallCapitals]}
      testID="devis_deposit_third_step_files_title"
    >
      {translate('devis_deposit_third_step_document_title')}
    </Text>
    <Text style={documentTexts.text} testID="devis_deposit_third_step_files_description">
      {translate('devis_deposit_third_step_document_description')}
    </Text>
    {quote.uploads.slots.map(({ code, motif, obligatoire, files }, position) => (
      <LHUploadFileCard
        key={code}
        offLinePec
        label={motif}
        isObligatoire={obligatoire}
        files={files}
        onAddButtonPress={() => quote.uploads.chooseSource(position)}
        onCancelPress={quote.uploads.askToRemove}
        accessibilityLabel="devis_deposit"
      />
    ))}
    <DevisStepButton quote={quote} step="documents" />
  </FormBody>
);

const styles = StyleSheet.create({ smallCapitals: { fontVariant: ['small-caps'] } });
