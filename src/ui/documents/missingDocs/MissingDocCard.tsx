/*
 * Shows one requested document as a card: its label, the size, the files added so far and a button
 * to add more. The card keeps no state of its own; folding, adding, cancelling and the tooltip all
 * go back to the parent through callbacks. Each file is drawn according to its state, as a
 * finished row once uploaded and as a progress bar in any other state. A `didUpdate` card also
 * carries a round fold button on its top edge.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { DocumentSlot } from '../../../core/uploads/records';
import { progressOf } from '../../../core/uploads/uploadRules';
import { BorderDivider } from '../../basics/BorderDivider';
import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icon/Icon';
import { type Identified, partIds } from '../../partIds';
import { StyledText } from '../../styledText/StyledText';
import { LHTooltip } from '../../tooltip/LHTooltip';
import { cardStyles } from './cardStyles';
import { DocInfoButton } from './DocInfoButton';
import { FolderListItem, type RowProps } from './FolderListItem';
import { ProgessBar } from './ProgessBar';

/**
 * Only `motif` and `size` are needed from the slot. Without `files` the list is empty, and without
 * `obligatoire` the label is drawn plain, with no star.
 */
type Props = Pick<DocumentSlot, 'motif' | 'size'> &
  Partial<Pick<DocumentSlot, 'obligatoire' | 'files' | 'didUpdate'>> &
  Pick<RowProps, 'onPressCancel'> &
  Identified & {
    /** The rows are unfolded. */
    showMissingDocs?: boolean;
    /**
     * The parent has to change `showMissingDocs` in answer; the card does not fold by itself. The
     * button that calls this is there only with `didUpdate`.
     */
    onPressAccordionIcon?: () => void;
    onAddButtonPress?: () => void;
    /** The insurer has asked for the document after the request. */
    isMissingDoc?: boolean;
    /** The larger look of the bank-account request. */
    fomRib?: boolean;
    hideInfoButtons?: boolean;
    /** A bubble over the size. */
    toolTipVisible?: boolean;
    /** Its "OK" was pressed. */
    setToolTipVisible?: () => void;
    tooltipTitle?: string;
    tooltipDescription?: string;
  };

/** A requested document with its files. */
export function MissingDocCard(props: Props) {
  // Files are folded away by default, even when there are some.
  const { motif, obligatoire, size, files = [], showMissingDocs = false, fomRib = false } = props;
  // Makes the test ids of the parts from the card's own label and a suffix such as `_add_button`.
  const idOf = partIds(props.accessibilityLabel);
  // Used twice: as the button's text, and in its spoken label together with `motif`, so that the
  // add buttons of several cards can be told apart by ear.
  const add = translate(props.isMissingDoc ? 'pec_missing_docs_add_doc' : 'demande_docs_add_doc');
  // Only the value 'O' marks the document as required, and the label then goes through StyledText,
  // which colours the `star` tag red. The size is shown with two decimals, so 1.5 reads 1.50. The
  // add button stays in place whether the files are folded or not.
  return (
    <View style={[cardStyles.card, styles.card, !fomRib && cardStyles.column]}>
      {props.didUpdate && (
        <FoldButton
          isUnfolded={showMissingDocs}
          onPress={props.onPressAccordionIcon}
          accessibilityLabel={motif}
          testID={idOf('_accordion')}
        />
      )}
      <View style={styles.head}>
        {obligatoire === 'O' ? (
          <StyledText
            text={translate('create_pec_needed_docs', motif)}
            tagStyles={{ star: styles.star }}
            style={styles.label}
            testID={idOf('_needed_docs')}
          />
        ) : (
          <Text style={styles.label} testID={idOf('_motif')}>
            {motif}
          </Text>
        )}
        {!props.hideInfoButtons && (
          <DocInfoButton type={fomRib ? 3 : 2} motif={motif} testID={idOf('_info')} />
        )}
      </View>
      <View style={styles.size}>
        <LHTooltip
          toolTipVisible={props.toolTipVisible}
          hideToolTip={props.setToolTipVisible}
          title={props.tooltipTitle}
          description={props.tooltipDescription}
        >
          <Text style={styles.sizeText} testID={idOf('_file_size')}>
            {translate('pec_missing_docs_file_sizes', size.toFixed(2))}
          </Text>
        </LHTooltip>
      </View>
      <BorderDivider borderBottomWidth={1} borderBottomColor={color.gallery} />
      {showMissingDocs &&
        files.map((file) =>
          file.state === 'uploaded' ? (
            <FolderListItem key={file.key} file={file} onPressCancel={props.onPressCancel} />
          ) : (
            <ProgessBar
              key={file.key}
              value={progressOf(file)}
              file={file}
              onPressCancel={props.onPressCancel}
            />
          ),
        )}
      <Touchable
        onPress={props.onAddButtonPress}
        style={styles.add}
        accessibilityLabel={`${add} : ${motif}`}
        testID={idOf('_add_button')}
      >
        <Icon name="plus" size={scale(fomRib ? 24 : 20)} color={color.forestGreen} />
        <Text style={[styles.addText, fomRib && styles.largeAddText]} testID={idOf('_add_text')}>
          {add}
        </Text>
      </Touchable>
    </View>
  );
}

type FoldProps = {
  isUnfolded: boolean;
  onPress?: () => void;
  accessibilityLabel: string;
  testID?: string;
};

/**
 * The props other than `isUnfolded` go to the touch area as they are. Its label is the document's
 * name, and `aria-expanded` tells whether the files are shown.
 */
const FoldButton = ({ isUnfolded, ...area }: FoldProps) => (
  <View style={styles.fold}>
    <Touchable {...area} style={styles.foldArea} aria-expanded={isUnfolded}>
      <View style={styles.foldCircle}>
        <Icon
          name={isUnfolded ? 'chevron-up' : 'chevron-down'}
          size={scale(20)}
          color={color.white}
        />
      </View>
    </Touchable>
  </View>
);

/**
 * Rounded to a whole number because the width, the height, the corner radius and the offset of the
 * circle all derive from it.
 */
const foldSize = Math.round(scale(26));

/** A finger needs more room than the circle. */
const reach = 9;

/**
 * The fold button is lifted by half the circle plus `reach`, which puts the circle's centre on the
 * card's top edge: a circle of 26 has a touch area of 26 + 2 × 9 = 44 and a top of -22. Its strip
 * spans the whole card, so `box-none` lets touches beside the button through to what lies beneath.
 * The label may shrink, so that a long name wraps instead of pushing the info button out. The add
 * button is at least 44 high even where `scale` gives less.
 */
const styles = StyleSheet.create({
  card: { gap: scale(4) },
  fold: {
    position: 'absolute',
    top: -foldSize / 2 - reach,
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
    zIndex: 1,
  },
  foldArea: { padding: reach },
  foldCircle: {
    width: foldSize,
    height: foldSize,
    borderRadius: foldSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.darkPastelGreen,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: scale(12),
  },
  label: {
    flexShrink: 1,
    minWidth: 0,
    ...text.entry,
  },
  star: { color: color.red },
  size: { alignSelf: 'flex-end', marginVertical: scale(4) },
  sizeText: text.note,
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
    minHeight: Math.max(44, scale(44)),
    marginTop: scale(10),
    borderRadius: scale(13),
    backgroundColor: color.lightGreen,
  },
  addText: { flexShrink: 1, ...font.medium, fontSize: scale(14), color: color.forestGreen },
  largeAddText: { ...font.bold, fontSize: scale(16) },
});
