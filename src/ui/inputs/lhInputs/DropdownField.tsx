/*
 * Draws a pressable field with the chosen label, and the sheet that lists the entries. It holds
 * neither the choice nor whether the sheet is open. A press calls `openTypeList`, upon which the
 * owner opens the sheet through `selectRef`; a picked entry goes to `select`, and its label comes
 * back as `selectedType`. ChoiceField is such an owner.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { OneLine } from '../../basics/OneLine';
import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icon/Icon';
import { partIds } from '../../partIds';
import { spokenText } from '../../styledText/runs';
import { type SelectItem, SelectSheet, type SelectSheetProps } from '../parts/SelectSheet';
import { spokenName } from '../parts/spokenName';
import { Labelled, type LabelledProps } from './Labelled';
import { borderOf, fieldHeight, look, softErrorBorder } from './look';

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
  const { selectedType, inputError, placeholder } = props;
  const idOf = partIds(props.accessibilityLabel);
  // Only null means that nothing is chosen. An empty label would count as chosen, and `??` below
  // draws the line in the same place.
  const isChosen = selectedType !== null;
  const shown = selectedType ?? placeholder;
  // An error's soft red goes before the green of a chosen entry. With neither, `borderOf` gives
  // null and the transparent border of `look.field` stays.
  return (
    <Labelled {...props} kind="_dropdown">
      <Touchable
        onPress={props.openTypeList}
        accessibilityLabel={spokenName(props.label && spokenText(props.label), shown)}
        testID={idOf('_dropdown_list')}
        style={[look.field, styles.field, inputError ? softErrorBorder : borderOf(null, isChosen)]}
      >
        {props.selectedIcon}
        <OneLine
          style={[look.text, styles.text, !isChosen && styles.placeholder]}
          testID={idOf('_dropdown_type')}
        >
          {shown}
        </OneLine>
        <Icon
          name="chevron-down"
          size={scale(24)}
          color={color.grey}
          testID={idOf('_dropdown_icon')}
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
        testIDs={{
          title: idOf('_dropdown_title'),
          // The position becomes part of the identifier: position 2 ends in "_dropdown_element_2",
          // and its label in "_dropdown_element_text_2".
          row: (position) => idOf(`_dropdown_element_${position}`),
          label: (position) => idOf(`_dropdown_element_text_${position}`),
        }}
      />
    </Labelled>
  );
}

/**
 * The field's style comes after `look.field` and so undoes its fixed height: the field is at least
 * `fieldHeight` high, but can grow with larger text.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    height: 'auto',
    minHeight: fieldHeight,
  },
  // On the side of the language, whichever the text is in.
  text: { flex: 1 },
  placeholder: { color: color.lightSilver },
  title: { ...font.bold, fontSize: scale(17) },
  entry: { ...font.semiBold, fontSize: scale(15) },
});
