/*
 * Lets the visitor join his files and names those still lacking when he tries to go on. The cards
 * work on the uploads of `usePecOffline`, which judges from them whether the step may be left. A
 * refused press of the button fills `missingDocuments`, and each name in it becomes an error line
 * until its document has a file. It lays out its own page because `StepForm` takes only steps with
 * typed fields.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { ErrorLine } from '../../../../ui/inputs/parts/ErrorLine';
import { FormBody } from '../../../../ui/pages/FormBody';
import { DocumentCards } from '../../kit/DocumentCards';
import { PecHelp } from '../../kit/PecHelp';
import { useDocumentTips } from '../../kit/useDocumentTips';
import { StepButtons } from '../parts/StepButtons';
import type { PecOffline } from '../usePecOffline';

/** The documents that go with the request. */
export function OfflinePecThirdStep({ pec }: { pec: PecOffline }) {
  // Not a copy: the same object yields the file ids when the request is sent.
  const { uploads } = pec;
  const tipOf = useDocumentTips(uploads.slots);
  // The names serve as React keys of the error lines, so two missing documents must not share one.
  return (
    <FormBody style={styles.page} testID="pec_offline_page_third_step_scoll">
      <View style={styles.titles}>
        <Text role="heading" style={styles.title} testID="pec_offline_page_third_step_form_title">
          {translate('pec_offline_page_third_step_form_title')}
        </Text>
        <Text style={styles.limit} testID="pec_offline_page_third_step_max_size_to_upload">
          {translate('pec_offline_page_third_step_max_size_to_upload')}
        </Text>
      </View>
      <PecHelp text="pec_offline_page_third_step_upload_docs_info" />
      <DocumentCards uploads={uploads} tipOf={tipOf} testID="offline_pec" />
      {pec.missingDocuments.map((name) => (
        <ErrorLine
          key={name}
          text={`${name} : ${translate('input_error_is_empty')}`}
          style={styles.missing}
        />
      ))}
      <StepButtons pec={pec} step="documents" />
    </FormBody>
  );
}

const styles = StyleSheet.create({
  page: { gap: scale(16), paddingTop: scale(28) },
  // Clear of the head's corner.
  titles: { marginEnd: scale(24), gap: scale(2) },
  title: text.title,
  missing: { fontSize: scale(13) },
  limit: { ...font.bold, fontSize: scale(12), color: color.greyishBrown },
});
