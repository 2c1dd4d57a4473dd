/*
 * Draws a controlled field for an account number: typed text is stripped of spaces, passed up
 * through onRibValueChange and comes back as ribValue. The caller also judges the number and
 * reports it through ribError, which recolours the field, adds a line of text below and swaps the
 * icon at its end for a button that clears.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';
import { ErrorLine } from '../../../ui/inputs/parts/ErrorLine';
import { FieldButton } from '../../../ui/inputs/parts/FieldButton';
import { FieldEnd } from '../../../ui/inputs/parts/FieldEnd';
import { TextEntry } from '../../../ui/inputs/parts/TextEntry';

export type RibInputProps = {
  ribValue: string;
  onRibValueChange: (rib: string) => void;
  onSubmitRibValue: () => void;
  ribError: boolean;
  ribChanged: boolean;
  clearRibInput: () => void;
};

/**
 * Counted after the spaces are gone, and an upper bound only: shorter numbers pass, since they are
 * still being typed.
 */
const longest = 24;

/** The number of a bank account. */
export function RibInput(props: RibInputProps) {
  const { ribError } = props;

  /** Banks print it in groups. What would not fit is refused whole: nobody would miss a lost digit. */
  function type(text: string) {
    // "007 780 00" becomes "00778000", so a grouped paste of 24 digits fits although the raw text
    // is longer.
    const rib = text.replace(/\s/g, '');
    // At 25 characters the callback is not called, so ribValue stays at the last accepted text.
    if (rib.length <= longest) props.onRibValueChange(rib);
  }

  return (
    <View>
      <View>
        <TextEntry
          value={props.ribValue}
          onChange={type}
          onSubmit={props.onSubmitRibValue}
          keyboardType="numeric"
          isWrong={ribError}
          accessibilityLabel={translate('update-rib-input-rbsheet-title')}
          style={[styles.field, ribError && styles.wrong]}
        />
        <FieldEnd height={fieldHeight} inset={scale(14)}>
          <RibInputIcon {...props} />
        </FieldEnd>
      </View>
      {ribError && (
        <ErrorLine text={translate('update-rib-input-error-text')} style={styles.error} />
      )}
    </View>
  );
}

/**
 * The error is tested first because ribChanged can be true at the same time, and then the clearing
 * button has to win over the check mark.
 */
function RibInputIcon({ ribChanged, ribError, clearRibInput }: RibInputProps) {
  if (ribError) {
    return (
      <FieldButton
        icon="cancel"
        size={20}
        color={color.grey}
        onPress={clearRibInput}
        action={translate('delete')}
        fieldName={translate('update-rib-input-rbsheet-title')}
      />
    );
  }
  return ribChanged ? (
    <Icon name="check" size={scale(20)} color={color.forestGreen} />
  ) : (
    <Icon name="dots-horizontal" size={scale(20)} color={color.silverChalice} />
  );
}

/**
 * Shared by the field and the box around its icon, so that both keep the same height.
 */
const fieldHeight = scale(48);

/**
 * The border is there from the start, only transparent, so an error changes its colour without
 * moving the layout. The wider paddingEnd keeps digits from running under the icon.
 */
const styles = StyleSheet.create({
  field: {
    height: fieldHeight,
    paddingStart: scale(14),
    paddingEnd: scale(44),
    borderWidth: 1,
    borderColor: color.transparent,
    borderRadius: scale(13),
    backgroundColor: color.wildSand,
    ...font.semiBold,
    fontSize: scale(16),
    color: color.mineShaft,
  },
  wrong: { borderColor: color.red, backgroundColor: color.potPourri },
  error: { marginTop: scale(6), alignSelf: 'flex-end', fontSize: scale(12) },
});
