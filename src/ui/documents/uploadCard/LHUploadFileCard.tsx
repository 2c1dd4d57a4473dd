import { StyleSheet, Text, View } from 'react-native';
import { InfoIcon } from '../../../assets/icons/InfoIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import type { DocumentSlot, UploadFileItem } from '../../../core/uploads/records';
import { bordersTypes } from '../../basics/bordersTypes';
import { Divider } from '../../basics/Divider';
import { LHStyledButton } from '../../buttons/LHStyledButton';
import { Touchable } from '../../buttons/Touchable';
import { StyledText } from '../../styledText/StyledText';
import { LHTooltip } from '../../tooltip/LHTooltip';
import { LHFolderItem, type LHRowProps } from './LHFolderItem';
import { LHProgessBar } from './LHProgessBar';

/** What the card asks for: a missing document, one of a request form, or those of a claim. */
type Label =
  | { isMissed: true; label: string }
  | {
      isMissed?: false;
      offLinePec: true;
      label: string;
      isObligatoire?: DocumentSlot['obligatoire'];
    }
  | { isMissed?: false; offLinePec?: false; openInfo: () => void };

/** The number of files and their size stand above them. */
type Summary =
  | { isAmc: true; files: UploadFileItem[]; totalSize: number }
  | { isAmc?: false; files?: UploadFileItem[] };

type Props = Label &
  Summary & {
    onAddButtonPress?: () => void;
    onCancelPress?: LHRowProps['onPressCancel'];
    /** A bubble at the button. */
    showInfo?: boolean;
    hideTooltip?: () => void;
    /** A bubble under the label. */
    toolTipVisible?: boolean;
    setToolTipVisible?: () => void;
    tooltipTitle?: string;
    tooltipDescription?: string;
    /** Prefix of the labels of its parts. */
    accessibilityLabel?: string;
  };

/** The bordered card of a requested document, with its files always in sight. */
export function LHUploadFileCard(props: Props) {
  const { files = [], onCancelPress } = props;
  const labelOf = (part: string) =>
    props.accessibilityLabel && `${props.accessibilityLabel}_${part}`;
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
        file.inProgress ? (
          <LHProgessBar
            key={file.key}
            value={file.progressValue}
            file={file}
            onPressCancel={onCancelPress}
            accessibilityLabel={labelOf('inprogress')}
          />
        ) : (
          <LHFolderItem
            key={file.key}
            file={file}
            onPressCancel={onCancelPress}
            accessibilityLabel={labelOf('item')}
          />
        ),
      )}
      <View style={styles.button}>
        <LHStyledButton
          title={translate('amc_missing_docs_missed_add_button_upload')}
          titleColor={color.forestGreen}
          backgroundColor={color.feta}
          borderColor={color.forestGreen}
          borderType={bordersTypes.dashed}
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

function LabelLine({ accessibilityLabel, ...props }: Label & { accessibilityLabel?: string }) {
  const labelOf = (part: string) => accessibilityLabel && `${accessibilityLabel}_${part}`;
  if (props.isMissed) {
    return <Starred label={props.label} accessibilityLabel={labelOf('missing_label')} />;
  }
  if (props.offLinePec) {
    const name = labelOf('offline_label');
    if (props.isObligatoire === 'O')
      return <Starred label={props.label} accessibilityLabel={name} />;
    return (
      <Text style={styles.label} accessibilityLabel={name}>
        {props.label}
      </Text>
    );
  }
  return (
    <View style={styles.labelLine}>
      <StyledText
        text={translate('create-amc-third-step-files-label')}
        tagStyles={tagStyles}
        style={styles.label}
        accessibilityLabel={labelOf('label')}
      />
      <Touchable
        onPress={props.openInfo}
        style={styles.infoArea}
        accessibilityLabel={labelOf('info_icon') ?? translate('cancel_pec_info_sheet_title')}
      >
        <View style={styles.info}>
          <InfoIcon width={scale(10)} height={scale(10)} />
        </View>
      </Touchable>
    </View>
  );
}

const Starred = ({ label, ...props }: { label: string; accessibilityLabel?: string }) => (
  <StyledText
    {...props}
    text={translate('amc_missing_docs_missed_docs_label', label)}
    tagStyles={tagStyles}
    style={styles.label}
  />
);

const infoSize = Math.round(scale(20));

/** A finger needs more room than the circle. */
const reach = 12;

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
    alignSelf: 'flex-start',
    fontFamily: 'Barlow-SemiBold',
    fontSize: scale(15),
    color: color.mineShaft,
  },
  infoArea: { padding: reach, margin: -reach },
  info: {
    width: infoSize,
    height: infoSize,
    borderRadius: infoSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.greyishBrown,
  },
  anchor: { alignSelf: 'flex-end' },
  anchorPoint: { width: scale(14), height: scale(10) },
  summary: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: scale(10),
    padding: scale(10),
    borderRadius: scale(8),
    backgroundColor: color.wildSand,
  },
  summaryText: { fontFamily: 'Barlow-Medium', fontSize: scale(12), color: color.greyishBrown },
  button: { marginTop: scale(14) },
});

const tagStyles = {
  star: { color: color.flushOrange },
  bold: { fontFamily: 'Barlow-Bold' },
};
