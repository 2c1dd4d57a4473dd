/*
 * Builds the card through which a member adds files for one request and follows them. LabelLine
 * chooses the heading from the flags in the props, and the files below it become finished or
 * moving rows according to their state. The card keeps no state of its own: adding, cancelling and
 * hiding either bubble are all reported through callbacks, and the parent answers with new props.
 * The total size comes ready made from the caller, while the number of files is counted here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InfoIcon } from '../../../assets/icons/InfoIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { DocumentSlot, UploadFileItem } from '../../../core/uploads/records';
import { progressOf } from '../../../core/uploads/uploadRules';
import { Divider } from '../../basics/Divider';
import { dashed } from '../../buttons/dashed';
import { LHStyledButton } from '../../buttons/LHStyledButton';
import { reach } from '../../buttons/reach';
import { Touchable } from '../../buttons/Touchable';
import { type Identified, partIds } from '../../partIds';
import { StyledText } from '../../styledText/StyledText';
import { LHTooltip } from '../../tooltip/LHTooltip';
import { LHFolderItem, type LHRowProps } from './LHFolderItem';
import { LHProgessBar } from './LHProgessBar';

/** What the card asks for: a missing document, one of a request form, or those of a claim. */
type Label =
  | { isMissed: true; label: string }
  | {
      /**
       * Optional but never true, so a caller may leave it out and TypeScript can still tell this
       * case from the missing document.
       */
      isMissed?: false;
      offLinePec: true;
      label: string;
      /**
       * Only the exact value 'O' gives the starred label; any other value, or none, gives the
       * plain one.
       */
      isObligatoire?: DocumentSlot['obligatoire'];
    }
  | { isMissed?: false; offLinePec?: false; openInfo: () => void };

/** The number of files and their size stand above them. */
type Summary =
  | { isAmc: true; files: UploadFileItem[]; totalSize: number }
  | { isAmc?: false; files?: UploadFileItem[] };

/**
 * Label and Summary are independent choices, so any kind of label can go with or without the line
 * of totals. With isAmc the type demands both files and totalSize.
 */
type Props = Label &
  Summary &
  Identified & {
    onAddButtonPress?: () => void;
    /**
     * Goes unchanged to both kinds of row, so it hears about finished files as well as those under
     * way.
     */
    onCancelPress?: LHRowProps['onPressCancel'];
    /** A bubble at the button. */
    showInfo?: boolean;
    /**
     * Hides the bubble at the button, the one that showInfo opens; the bubble under the label has
     * its own pair of props.
     */
    hideTooltip?: () => void;
    /** A bubble under the label. */
    toolTipVisible?: boolean;
    /**
     * Used as the hideToolTip of the bubble under the label. It is typed without arguments, so the
     * caller has to change toolTipVisible itself.
     */
    setToolTipVisible?: () => void;
    tooltipTitle?: string;
    tooltipDescription?: string;
  };

/** The bordered card of a requested document, with its files always in sight. */
export function LHUploadFileCard(props: Props) {
  // Without files the list is empty: no rows are drawn.
  const { files = [], onCancelPress } = props;
  const idOf = partIds(props.accessibilityLabel);
  // Serves as the button's visible title and as the start of its spoken label. A title "Add" on a
  // card labelled "Invoice" is read as "Add : Invoice"; the claim variant has no label, so its
  // aria-label stays undefined.
  const add = translate('amc_missing_docs_missed_add_button_upload');
  // The bubble under the label hangs on a small empty view at the end of the card, which gives it
  // something to point at. Any state other than 'uploaded' counts as under way. When a file
  // finishes, its key stays but the component changes, so React mounts a fresh LHFolderItem in
  // place of the bar. The size is rounded to two decimals: 3.456 is shown as 3.46.
  return (
    <View style={styles.card}>
      <LabelLine {...props} />
      <View style={styles.anchor}>
        <LHTooltip
          toolTipVisible={props.toolTipVisible}
          hideToolTip={props.setToolTipVisible}
          title={props.tooltipTitle}
          description={props.tooltipDescription}
        >
          <View style={styles.anchorPoint} />
        </LHTooltip>
      </View>
      {props.isAmc && (
        <View style={styles.summary}>
          <Text style={styles.summaryText}>
            {translate('create_amc_total_files', files.length)}
          </Text>
          <Text style={styles.summaryText}>
            {translate('create_amc_total_size', props.totalSize.toFixed(2))}
          </Text>
        </View>
      )}
      <Divider height={1} color={color.gallery} />
      {files.map((file) =>
        file.state === 'uploaded' ? (
          <LHFolderItem
            key={file.key}
            file={file}
            onPressCancel={onCancelPress}
            accessibilityLabel={idOf('_item')}
          />
        ) : (
          <LHProgessBar
            key={file.key}
            value={progressOf(file)}
            file={file}
            onPressCancel={onCancelPress}
            accessibilityLabel={idOf('_inprogress')}
          />
        ),
      )}
      <View style={[styles.button, props.showInfo && styles.withBubble]}>
        <LHStyledButton
          {...dashed}
          title={add}
          aria-label={'label' in props ? `${add} : ${props.label}` : undefined}
          height={scale(44)}
          onPress={props.onAddButtonPress}
          toolTipVisible={props.showInfo}
          description={translate('amc_missing_docs_missed_add_button_tooltip_text_info')}
          hideToolTip={props.hideTooltip}
          accessibilityLabel={props.accessibilityLabel}
        />
      </View>
    </View>
  );
}

/**
 * Tests the flags in the order of the union: missing document, request form, and what is left is
 * the claim. The order also narrows the type, which is why openInfo can be read without a check at
 * the end.
 */
function LabelLine({ accessibilityLabel, ...props }: Label & Identified) {
  const idOf = partIds(accessibilityLabel);
  if (props.isMissed) return <Starred label={props.label} testID={idOf('_missing_label')} />;
  if (props.offLinePec) {
    const testID = idOf('_offline_label');
    if (props.isObligatoire === 'O') return <Starred label={props.label} testID={testID} />;
    return (
      <Text style={styles.label} testID={testID}>
        {props.label}
      </Text>
    );
  }
  // Only this label has an info button, as only this variant carries openInfo.
  return (
    <View style={styles.labelLine}>
      <StyledText
        text={translate('create-amc-third-step-files-label')}
        tagStyles={tagStyles}
        style={styles.label}
        testID={idOf('_label')}
      />
      <Touchable
        onPress={props.openInfo}
        style={reach}
        accessibilityLabel={translate('cancel_pec_info_sheet_title')}
        testID={idOf('_info_icon')}
      >
        <View style={styles.info}>
          <InfoIcon width={scale(10)} height={scale(10)} />
        </View>
      </Touchable>
    </View>
  );
}

/**
 * No star is written here: the label is put into a translated text, and tagStyles supplies the
 * looks for its tags. Missing documents and obligatory ones of a request form share it and differ
 * only in their testID.
 */
const Starred = ({ label, testID }: { label: string; testID?: string }) => (
  <StyledText
    testID={testID}
    text={translate('amc_missing_docs_missed_docs_label', label)}
    tagStyles={tagStyles}
    style={styles.label}
  />
);

/**
 * The label may shrink below its natural width, so a long one wraps instead of pushing the info
 * button out of the line.
 */
const styles = StyleSheet.create({
  card: {
    padding: scale(14),
    borderRadius: scale(13),
    borderWidth: 1,
    borderColor: color.alto,
    backgroundColor: color.white,
  },
  labelLine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
  },
  label: {
    flexShrink: 1,
    minWidth: 0,
    maxWidth: '100%',
    alignSelf: 'flex-start',
    ...text.entry,
  },
  info: disc(20, color.greyishBrown),
  anchor: { alignSelf: 'flex-end' },
  anchorPoint: { width: scale(14), height: scale(10) },
  summary: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginBottom: scale(10),
    padding: scale(10),
    borderRadius: scale(8),
    backgroundColor: color.wildSand,
  },
  summaryText: text.remark,
  button: { marginTop: scale(14) },
  // Room for the bubble: the next card stays legible.
  withBubble: { marginBottom: 72 },
});

/**
 * Stands outside the components, so every render hands StyledText the same object.
 */
const tagStyles = {
  star: { color: color.flushOrange },
  bold: { ...font.bold },
};
