import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icon/Icon';
import { type SelectItem, SelectSheet, type SelectSheetProps } from '../parts/SelectSheet';
import { Labelled, type LabelledProps } from './Labelled';
import { borderOf, look, softErrorBorder } from './look';

export type DropdownFieldProps = LabelledProps &
  SelectSheetProps & {
    selectItems: SelectItem[];
    /** The field was pressed: the owner opens the sheet. */
    openTypeList: () => void;
    /** The label of the chosen entry. */
    selectedType: string | null;
    /** Stands before the chosen label. */
    selectedIcon?: ReactNode;
    /** Shows while nothing is chosen. */
    placeholder?: string;
  };

export function DropdownField(props: DropdownFieldProps) {
  const { selectedType, inputError, accessibilityLabel } = props;
  const name = (suffix: string) => accessibilityLabel && `${accessibilityLabel}_dropdown_${suffix}`;
  const isChosen = selectedType !== null;
  return (
    <Labelled {...props} kind="_dropdown">
      <Touchable
        onPress={props.openTypeList}
        accessibilityLabel={name('list')}
        style={[look.field, styles.field, inputError ? softErrorBorder : borderOf(null, isChosen)]}
      >
        {props.selectedIcon}
        <Text
          style={[look.text, styles.text, !isChosen && styles.placeholder]}
          numberOfLines={1}
          accessibilityLabel={name('type')}
        >
          {selectedType ?? props.placeholder}
        </Text>
        <Icon
          name="chevron-down"
          size={scale(24)}
          color={color.grey}
          accessibilityLabel={name('icon')}
        />
      </Touchable>
      <SelectSheet
        selectRef={props.selectRef}
        selectTitle={props.selectTitle}
        select={props.select}
        items={props.selectItems}
        height={scale(320)}
        cornerRadius={scale(13)}
        titleStyle={styles.title}
        labelStyle={() => styles.entry}
        names={{
          title: name('title'),
          row: (position) => name(`element_${position}`),
          label: (position) => name(`element_text_${position}`),
        }}
      />
    </Labelled>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  text: { flex: 1 },
  placeholder: { color: color.lightSilver },
  title: { fontFamily: 'Barlow-Bold', fontSize: scale(17) },
  entry: { fontFamily: 'Barlow-SemiBold', fontSize: scale(15) },
});
