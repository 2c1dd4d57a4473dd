/*
 * Sets the account number on file against the newly typed one in a layer, with the holder, a date
 * and the names of the added files, and asks for a yes or a no. It holds no state: what it shows
 * comes in as props, and the two buttons only call cancelRecap or submit. The caller decides when
 * the layer opens and closes, and what confirming sends.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckConfirmationIcon } from '../../../assets/popups/CheckConfirmationIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { UploadFileItem } from '../../../core/uploads/records';
import { DateBox } from '../../../ui/basics/DateBox';
import { Divider } from '../../../ui/basics/Divider';
import { readableName } from '../../../ui/basics/shortNames';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { Layer } from '../../../ui/layer/Layer';
import { Card } from '../../../ui/popups/Card';
import { TextButton } from '../../../ui/popups/TextButton';
import { StatusLine } from '../kit/rib/StatusLine';
import { Value } from '../kit/Value';

/**
 * Numbers and files are shown as they are handed in; nothing is checked here, so the caller should
 * open the layer only with values that are ready to be sent.
 */
type Props = {
  showModal: boolean;
  lastRib: string;
  ribValue: string;
  /**
   * The first entry also supplies the date in the lower half. With an empty list the date box is
   * left out and the joined names come to an empty text; two files give two lines.
   */
  files: UploadFileItem[];
  /** The holder, once the phone has said who that is. */
  mainBenifit: BenifitRecord | null;
  cancelRecap: () => void;
  /**
   * Pressing confirm does not hide the layer by itself: showModal has to turn false in the caller.
   */
  submit: () => void;
};

/** What the member is about to ask for, before he does. */
export function RecapModal({ showModal, lastRib, ribValue, files, mainBenifit, ...props }: Props) {
  // Undefined while mainBenifit is null. The layer can still open then, and both holder rows
  // simply get no content. One name serves the old account and the new one.
  const holder = mainBenifit?.completName;
  return (
    <Layer visible={showModal}>
      <Card>
        <View style={styles.head}>
          <CheckConfirmationIcon width={scale(34)} height={scale(34)} />
          <DialogTitle style={styles.title}>
            {translate('update-rib-recap-pop-up-title')}
          </DialogTitle>
        </View>
        <Rule />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <Text style={styles.subtitle}>{translate('update-rib-recap-pop-up-last-rib-title')}</Text>
          <StatusLine color={color.danube} label="success_rib_updating_valid_rib" text={lastRib} />
          <Value label="rib_page_my_bank_account_card_bnifit_label">{holder}</Value>
          <Rule />
          <Text style={styles.subtitle}>{translate('update-rib-recap-pop-up-new-rib-title')}</Text>
          <StatusLine
            color={color.buttercup}
            label="success_rib_updating_inprogress_rib"
            text={ribValue}
          />
          <View style={styles.row}>
            <Value label="update-rib-recap-pop-up-new-rib-benifit">{holder}</Value>
            <Value label="update-rib-recap-pop-up-today">
              {files[0] && <DateBox date={files[0].date} />}
            </Value>
          </View>
          <Value label="update-rib-recap-pop-up-added-files">
            {files.map(({ name }) => readableName(name)).join('\n')}
          </Value>
        </ScrollView>
        <Rule />
        <View style={styles.buttons}>
          <TextButton
            label={translate('remote_config_cancel_button')}
            color={color.grey}
            onPress={props.cancelRecap}
          />
          <TextButton
            label={translate('alert_confirm')}
            color={color.forestGreen}
            onPress={props.submit}
          />
        </View>
      </Card>
    </Layer>
  );
}

/**
 * Stands below the component that uses it, which works because RecapModal reads it while
 * rendering, after the whole module has been evaluated.
 */
const Rule = () => <Divider height={1} color={color.alto} />;

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: scale(10), paddingBottom: scale(16) },
  title: { textAlign: 'center', ...text.cardTitle },
  scroll: { flexGrow: 0 },
  content: { gap: scale(12), paddingVertical: scale(16) },
  subtitle: text.subheading,
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(12) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: scale(20) },
});
