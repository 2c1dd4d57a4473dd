/*
 * Shows one way of contact as a checkbox with its value and a pencil button, or a replacement when
 * there is no value. `Channel` and `AddMail` keep no state: a tap on the checkbox hands the
 * opposite of `isSelected` to the parent, and the buttons pass a key to `update` that tells which
 * dialog to open. Nothing changes on screen until the parent sends new props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { TickMark } from '../../../ui/buttons/TickMark';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { IconName } from '../../../ui/icon/glyphs';
import { Icon } from '../../../ui/icon/Icon';
import type { InputToUpdate } from './UpdateModal';

type Update = (input: InputToUpdate) => void;

type Props = {
  icon: IconName;
  /**
   * Used twice: translated as the visible name, and passed to `update` as the key of the dialog.
   */
  caption: InputToUpdate;
  /** The number or address. */
  value: string | null;
  isSelected: boolean;
  onChange: (isSelected: boolean) => void;
  update: Update;
  /**
   * `untick` is sent only when a ticked box is tapped; ticking sends no tag from here.
   */
  events: { untick: AnalyticsTag; edit: AnalyticsTag };
  /** Stands in place of a value that the member has not. */
  missing?: ReactNode;
};

/** One way to reach the member: to be ticked, and to be changed for this request. */
export function Channel({ icon, caption, value, isSelected, missing, ...props }: Props) {
  const { events } = props;
  const name = translate(caption);
  // A null or empty value gives way to `missing`, and the checkbox goes with it, so a channel
  // without a value can't be ticked there. If no `missing` was passed, the checkbox stays.
  return (
    <View style={styles.channel}>
      <View style={styles.line}>
        <Icon name={icon} size={scale(18)} color={isSelected ? color.forestGreen : color.grey} />
        <Text style={styles.caption}>{name}</Text>
      </View>
      {!value && missing ? (
        missing
      ) : (
        <View style={styles.line}>
          <Touchable
            onPress={() => {
              // `isSelected` is still the state before the tap, so true means that the tick is
              // being taken away.
              if (isSelected) fireTag(events.untick);
              props.onChange(!isSelected);
            }}
            style={styles.tick}
            accessibilityRole="checkbox"
            aria-checked={isSelected}
            accessibilityLabel={`${name} ${value ?? ''}`}
          >
            <TickMark role="checkbox" isChecked={isSelected} />
            <Text style={styles.value}>{value}</Text>
          </Touchable>
          <Edit
            icon="pencil-outline"
            name={`${translate('profil_details_edit_info_sup')} ${name}`}
            onPress={() => {
              fireTag(events.edit);
              props.update(caption);
            }}
          />
        </View>
      )}
    </View>
  );
}

/** For a member without an e-mail address. */
export function AddMail({ update }: { update: Update }) {
  // Not the caption of the mail channel: this key gives the dialog its title for adding, though
  // the dialog edits the same `mail` field.
  const open = () => update('help_section_add_contact_by_mail');
  return (
    <View style={[styles.line, styles.adding]}>
      <Touchable onPress={open} style={styles.link}>
        <Text style={styles.linkText}>{translate('help_section_add_contact_by_mail')}</Text>
      </Touchable>
      <Edit
        icon="email-plus-outline"
        name={`${translate('add')} ${translate('help_section_contact_by_mail')}`}
        onPress={() => {
          fireTag(AnalyticsTags.helpSectionAddMail);
          open();
        }}
      />
    </View>
  );
}

type EditProps = { icon: IconName; name: string; onPress: () => void };

/**
 * The icon has no text, so `name` is what a screen reader has to go by.
 */
const Edit = ({ icon, name, onPress }: EditProps) => (
  <Touchable onPress={onPress} style={styles.edit} accessibilityLabel={name}>
    <Icon name={icon} size={scale(18)} color={color.greyishBrown} />
  </Touchable>
);

/**
 * Rounded once and shared by the square button and the least height of the checkbox and link, so
 * they agree: if `scale(40)` is 41.6, all of them use 42.
 */
const editSize = Math.round(scale(40));

const styles = StyleSheet.create({
  channel: { gap: scale(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  caption: { flexShrink: 1, ...text.detail },
  tick: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    minHeight: editSize,
  },
  // A browser would not break a long address.
  value: {
    flexShrink: 1,
    minWidth: 0,
    ...font.semiBold,
    fontSize: scale(16),
    color: color.mineShaft,
  },
  adding: { justifyContent: 'flex-end' },
  link: { justifyContent: 'center', minHeight: editSize },
  linkText: { ...font.semiBold, fontSize: scale(14), color: color.forestGreen },
  edit: {
    width: editSize,
    height: editSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(10),
    backgroundColor: color.concrete,
  },
});
