/*
 * Draws a search input with a magnifier in a band with a line above and below. It keeps no text
 * itself: the owner holds the value and gets each change through onChange.
 */
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';

/**
 * One text key serves as both placeholder and spoken label, because a placeholder disappears once
 * something is typed. Clearing the field reports an empty string, for which namedLike returns the
 * whole list.
 */
type Props = { value: string; onChange: (text: string) => void; placeholder: TextKey };

/** Narrows the list of a sheet. Stands between its title and its rows. */
export const FilterField = ({ value, onChange, placeholder }: Props) => (
  <View style={styles.band}>
    <LHInputs
      type={InputTypes.defaultInput}
      value={value}
      onChange={onChange}
      placeholder={translate(placeholder)}
      aria-label={translate(placeholder)}
      autoCorrect={false}
      LeftIcon={<Icon name="magnify" size={scale(20)} color={color.grey} />}
      cancelButton
      deleteText={() => onChange('')}
    />
  </View>
);

const styles = StyleSheet.create({
  band: {
    paddingVertical: scale(10),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.alto,
  },
});
