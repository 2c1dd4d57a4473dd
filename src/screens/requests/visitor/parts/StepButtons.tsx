/*
 * Draws the button that ends a step and, once something has changed, the link that undoes it.
 * Three answers of `pec` share the work: `isReady` gives the colour, `canPress` says whether a tap
 * counts, and `goOn` checks the step and moves on. Colour and tap are apart on purpose: on a first
 * pass through the care step with no amount, the button is grey yet can be pressed, and the press
 * brings up the errors.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { LHStyledButton } from '../../../../ui/buttons/LHStyledButton';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { EditableStep } from '../pecOfflineValidator';
import type { PecOffline } from '../usePecOffline';

type Props = { pec: PecOffline; step: EditableStep };

/** The way on from a step. When the recap has opened it: what is to become of the changes. */
export function StepButtons({ pec, step }: Props) {
  const { isUpdating, hasChanged, undo } = pec.journey;
  // In an edit this needs a change and no file on its way, and `canPress` then gives the same
  // answer, so a grey "save" is dead. On the phone step the colour follows the number, while the
  // tap depends on the accepted legal notice.
  const isReady = pec.isReady(step);
  const look = isReady ? color.forestGreen : color.alto;
  const ids = testIDs[step];
  // Without `canPress` the button gets no handler at all.
  return (
    <View style={styles.buttons}>
      <LHStyledButton
        title={translate(isUpdating ? 'save' : 'continue')}
        titleColor={isReady ? color.white : color.black}
        backgroundColor={look}
        borderColor={look}
        height={scale(48)}
        onPress={pec.canPress(step) ? () => pec.goOn(step) : undefined}
        accessibilityLabel={isUpdating ? ids.save : ids.next}
      />
      {hasChanged && (
        <Touchable onPress={undo} style={[styles.undo, reach]} testID={ids.undo}>
          <Text style={styles.undoText} testID={ids.undoText}>
            {translate('pec_offline_cancel_update')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Written out because the IDs follow no single pattern. Each `EditableStep` needs an entry, or the
 * lookup by `step` no longer compiles.
 */
const testIDs = {
  phone: {
    next: 'pec_offline_continue_button',
    save: 'pec_offline_save_button',
    undo: 'pec_offline_cancel_update_button',
    undoText: 'pec_offline_cancel_update_text',
  },
  identity: {
    next: 'pec_offline_continue_button_step_1',
    save: 'pec_offline_save_button_step_1',
    undo: 'pec_offline_cancel_update_button_step_1',
    undoText: 'pec_offline_cancel_update_text_step_1',
  },
  service: {
    next: 'pec_offline_continue_step_2',
    save: 'pec_offline_save_step_2',
    undo: 'pec_offline_cancel_update_step_2_button',
    undoText: 'pec_offline_cancel_update_step_2_text',
  },
  documents: {
    next: 'pec_offline_continue_step_3',
    save: 'pec_offline_update_step_3_save_button',
    undo: 'pec_offline_cancel_update_step_3_button',
    undoText: 'pec_offline_cancel_update_step_3_text',
  },
};

const styles = StyleSheet.create({
  buttons: { gap: scale(16) },
  undo: { alignSelf: 'center' },
  undoText: {
    ...font.semiBold,
    fontSize: scale(15),
    textDecorationLine: 'underline',
    color: color.greyishBrown,
  },
});
