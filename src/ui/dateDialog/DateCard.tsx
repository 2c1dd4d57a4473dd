/*
 * Shows a title, a day picker and two buttons, and keeps the picked day to itself until it is
 * confirmed. Each change in the picker only updates `picked`; the parent hears of it through
 * `onConfirm`, while the close button and the back button both call `onCancel` and drop the
 * choice. The card does not close itself, so the parent has to do that in both callbacks.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { SystemDayPicker } from '../../platform/datePicker';
import { GreenButton } from '../buttons/GreenButton';
import { LHStyledButton } from '../buttons/LHStyledButton';
import { Dialog, DialogTitle } from '../layer/Dialog';
import { useLayerBack } from '../layer/useLayerBack';
import { Calendar } from './Calendar';
import { type Bounds, within } from './days';

/**
 * The platform's own picker where there is one, otherwise Calendar. Both get the same props, so
 * either must report a plain Date through `onChange`.
 */
const DayPicker = SystemDayPicker ?? Calendar;

export type DateCardProps = Bounds & {
  day: Date;
  onConfirm: (day: Date) => void;
  onCancel: () => void;
};

/** What the dialog shows; it opens on `day`. The phone's back button cancels. */
export function DateCard({ day, earliest, latest, onConfirm, onCancel }: DateCardProps) {
  // Brought within the bounds at once, so that confirming without a touch gives a day on offer.
  // The initializer runs at mount only: a later change of `day` does not replace what the member
  // has picked.
  const [picked, setPicked] = useState(() => within(dayjs(day), { earliest, latest }));
  useLayerBack(onCancel);
  return (
    <Dialog role="dialog" testID="dialog_date_picker" style={styles.card}>
      <DialogTitle style={styles.title}>{translate('sign-up-first-step-select-date')}</DialogTitle>
      <DayPicker day={picked} earliest={earliest} latest={latest} onChange={setPicked} />
      <View style={styles.buttons}>
        <View style={styles.button}>
          <LHStyledButton
            title={translate('alert_close')}
            titleColor={color.greyishBrown}
            backgroundColor={color.white}
            borderColor={color.alto}
            height={44}
            onPress={onCancel}
          />
        </View>
        <View style={styles.button}>
          <GreenButton
            title={translate('alert_confirm')}
            height={44}
            onPress={() => onConfirm(picked)}
          />
        </View>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 348,
    maxWidth: '94%',
    padding: 16,
    borderRadius: 20,
    backgroundColor: color.white,
  },
  title: { marginBottom: 8, ...font.bold, fontSize: 18, color: color.black },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: { flex: 1 },
});
