/*
 * Draws the two consents of the prospecting form as controlled rows: what is ticked comes in as
 * props, and a press only reports the wanted value through onChange. Nothing is kept here, so a
 * tick shows once the owner of the form hands the new value back down. The first row passes on the
 * value that LegalNoticeAcceptance reports, while the second works it out by negating its current
 * prop.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { TickMark } from '../../../ui/buttons/TickMark';
import { Touchable } from '../../../ui/buttons/Touchable';
import { LegalNoticeAcceptance } from '../../../ui/consent/LegalNoticeAcceptance';
import type { ProspectForm } from './prospectingRules';

/**
 * Both are keys of ProspectForm, so the name given to onChange is also the field to set. Renaming
 * one there alone makes the Pick below fail to compile.
 */
type Consent = 'isLegalMentionSelected' | 'isPermissionSelected';

type Props = Pick<ProspectForm, Consent> & {
  componentId: string;
  onChange: (consent: Consent, isGiven: boolean) => void;
};

/** Both consents are needed. */
export const ProspectingLegalNoticeAcceptance = (props: Props) => (
  <View style={styles.block}>
    <LegalNoticeAcceptance
      componentId={props.componentId}
      acceptedLegalNotice={props.isLegalMentionSelected}
      onChange={(_, isAccepted) => props.onChange('isLegalMentionSelected', isAccepted)}
      isProspecting
    />
    <Divider height={1} color={color.alto} />
    <Touchable
      onPress={() => props.onChange('isPermissionSelected', !props.isPermissionSelected)}
      style={styles.row}
      accessibilityRole="checkbox"
      aria-checked={props.isPermissionSelected}
      testID="prospecting_form_permission"
    >
      <TickMark role="checkbox" isChecked={props.isPermissionSelected} />
      <Text style={styles.text}>{translate('prospecting_form_permission')}</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(11) },
  text: { flex: 1, ...font.regular, fontSize: scale(12), color: color.emperor },
});
