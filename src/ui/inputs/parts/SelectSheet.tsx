import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../../bottomSheet/BottomSheet';
import { CheckBox } from '../../buttons/CheckBox';
import { DialogTitle } from '../../layer/Dialog';

/** An entry of a drop-down. */
export type SelectItem = {
  label: string;
  /** Whether the entry is the chosen one. */
  value: boolean;
  /** Stands before the label. */
  icon?: ReactNode;
};

export type SelectSheetProps = {
  /** The owner opens and closes the sheet with it. */
  selectRef?: Ref<BottomSheetHandle>;
  selectTitle?: string;
  /** Called with the label of the entry that was pressed. */
  select: (label: string) => void;
};

type Props = SelectSheetProps & {
  items: SelectItem[];
  height: number;
  cornerRadius: number;
  titleStyle: StyleProp<TextStyle>;
  labelStyle: (isChosen: boolean) => StyleProp<TextStyle>;
  chosenRowStyle?: StyleProp<ViewStyle>;
  testIDs: {
    title?: string;
    row: (position: number) => string | undefined;
    label: (position: number) => string | undefined;
    checkBox?: string;
  };
};

/** The entries of a drop-down. The sheet stays open after a choice: closing it is up to its owner. */
export function SelectSheet(props: Props) {
  const { selectRef, selectTitle, select, items, testIDs, labelStyle, chosenRowStyle } = props;
  return (
    <BottomSheet ref={selectRef} height={props.height} cornerRadius={props.cornerRadius}>
      <DialogTitle style={[styles.title, props.titleStyle]} testID={testIDs.title}>
        {selectTitle}
      </DialogTitle>
      <Divider height={1} color={color.alto} />
      <View role="radiogroup" aria-label={selectTitle}>
        {items.map(({ label, value, icon }, position) => (
          <CheckBox
            key={label}
            isChecked={value}
            onChange={() => select(label)}
            isMarkLast
            accessibilityLabel={testIDs.row(position)}
            markTestID={testIDs.checkBox}
            style={[styles.row, value && chosenRowStyle]}
          >
            {icon}
            <Text style={[styles.label, labelStyle(value)]} testID={testIDs.label(position)}>
              {label}
            </Text>
          </CheckBox>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: scale(20), paddingTop: scale(4), paddingBottom: scale(14) },
  row: {
    gap: scale(12),
    minHeight: scale(48),
    paddingHorizontal: scale(20),
    paddingVertical: scale(8),
  },
  label: { flex: 1 },
});
