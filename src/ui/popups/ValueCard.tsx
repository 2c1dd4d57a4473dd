/*
 * Draws a card with a title, a line, the caller's field and two buttons, to cancel and to save. It
 * holds neither the value nor a visibility flag: the owner keeps the field's state and decides
 * when the card goes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { Divider } from '../basics/Divider';
import { DialogTitle } from '../layer/Dialog';
import { Card } from './Card';
import { TextButton } from './TextButton';

/**
 * `title` is a dictionary key and is translated here, unlike the title of `TitledMessage`, which
 * arrives as finished text.
 */
type Props = {
  /** What the value is called. */
  title: TextKey;
  /**
   * Called without the value, whatever the field holds: reading and checking it is left to the
   * owner.
   */
  onSave: () => void;
  onCancel: () => void;
  /** Its field. */
  children: ReactNode;
};

/** Asks for a single value, in a `Layer`. */
export const ValueCard = ({ title, onSave, onCancel, children }: Props) => (
  <Card>
    <DialogTitle style={styles.title}>{translate(title)}</DialogTitle>
    <Divider height={1} color={color.alto} />
    <View style={styles.field}>{children}</View>
    <View style={styles.buttons}>
      <TextButton label={translate('cancel')} color={color.grey} onPress={onCancel} />
      <TextButton
        label={translate('amc_update_form_save_button')}
        color={color.forestGreen}
        onPress={onSave}
      />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  title: {
    marginBottom: scale(14),
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(16),
    color: color.mineShaft,
  },
  field: { marginVertical: scale(20) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: scale(8) },
});
