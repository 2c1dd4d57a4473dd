/*
 * Draws the card where a member says why he cancels, from a list of motifs and a free text. It
 * keeps no state: both values come in as props, and each change goes out through a callback, so
 * the owner of the form has to hand the new value back. The text keys serve as the codes of the
 * list, so a choice doesn't depend on the language shown.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { SanteChoice } from '../kit/SanteChoice';
import { SanteInput } from '../kit/SanteInput';
import { Card } from './Card';
import { type CancelForm, motifs } from './cancelRules';

type Props = Pick<CancelForm, 'choosedMotif' | 'othersInput'> & {
  selectMotif: (motif: (typeof motifs)[number]) => void;
  /**
   * Gets an empty string when the text is deleted, so '' has to be accepted as a value.
   */
  onChangeOthersInputs: (text: string) => void;
};

/** Why the prior approval is no longer wanted: a motif, a text, or both. */
export const MotifForm = ({ choosedMotif, othersInput, ...props }: Props) => (
  <Card>
    <SanteChoice
      title={translate('cancel_pec_choose_motif')}
      choices={motifs.map((motif) => ({ code: motif, label: translate(motif) }))}
      value={choosedMotif}
      onChange={props.selectMotif}
      placeholder={translate('entryError')}
      tint={color.emperor}
      sheetTitle={translate('cancel_pec_choose_motif')}
      testID="cancel_pec_choose_motif"
    />
    <SanteInput
      title={translate('cancel_pec_other_motifs')}
      value={othersInput}
      onChange={props.onChangeOthersInputs}
      deleteText={() => props.onChangeOthersInputs('')}
      maxLength={longestText}
      height={scale(110)}
      accessibilityLabel="cancel_pec_other_motifs"
    />
    <Text style={styles.counter}>
      {translate('cancel_pec_other_motifs_text_length', othersInput.length)}
    </Text>
  </Card>
);

/**
 * Limits what can be typed. The counter under the field is given the length of the same text.
 */
const longestText = 240;

const styles = StyleSheet.create({
  counter: {
    alignSelf: 'flex-end',
    marginTop: scale(-6),
    ...text.caption,
  },
});
