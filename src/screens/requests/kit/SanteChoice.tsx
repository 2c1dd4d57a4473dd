/*
 * Lets the member pick one of several choices: a field shows the label of the chosen one and opens
 * a sheet that lists them all. The value belongs to the caller, so a pick goes out through
 * onChange and shows once the new value comes back. The sheet works with labels and the caller
 * with codes, and this component translates between the two.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { OneLine } from '../../../ui/basics/OneLine';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import type { Choice } from '../../../ui/inputs/ChoiceField';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { spokenName } from '../../../ui/inputs/parts/spokenName';
import { spokenText } from '../../../ui/styledText/runs';
import { StyledText } from '../../../ui/styledText/StyledText';
import { SanteInput } from './SanteInput';

/**
 * Code is inferred from the choices, so value and onChange are held to the same codes.
 */
type Props<Code> = {
  /** May hold "<star>*</star>" to mark a required field. */
  title: string;
  /**
   * Labels must differ: a pick is found again by its label, so of two alike the code of the first
   * would be reported.
   */
  choices: readonly Omit<Choice<Code>, 'icon'>[];
  /** The code of the chosen one. */
  value: Code | null;
  /**
   * Also called when the choice that is already chosen is picked again.
   */
  onChange: (code: Code) => void;
  /** Shows while nothing is chosen. */
  placeholder?: string;
  /** Of the chosen one's label. */
  tint?: string;
  /** Stands over the choices. */
  sheetTitle: string;
  /**
   * Names the field; sheetTestID names the list, as its accessibilityLabel.
   */
  testID?: string;
  sheetTestID?: string;
};

/** A choice among the fields of `SanteInput`: it looks like them, and opens their sheet. */
export function SanteChoice<Code extends string | number>(props: Props<Code>) {
  const { title, choices, value, onChange, placeholder, tint = color.grey } = props;
  // Shared with SanteInput as selectRef: the field opens the sheet through it, and a pick closes
  // it.
  const sheet = useRef<BottomSheetHandle>(null);
  // Undefined for null and for a code that isn't among the choices; the field then shows the
  // placeholder in the paler colour.
  const chosen = choices.find(({ code }) => code === value);
  return (
    <View>
      <StyledText text={title} tagStyles={tags} style={styles.title} />
      <Touchable
        onPress={() => sheet.current?.open()}
        style={styles.field}
        accessibilityLabel={spokenName(spokenText(title), chosen?.label)}
        testID={props.testID}
      >
        <OneLine style={[styles.value, { color: chosen ? tint : color.alto }]}>
          {chosen?.label ?? placeholder}
        </OneLine>
        <Icon name="chevron-down" size={scale(24)} color={color.grey} />
      </Touchable>
      <SanteInput
        type={InputTypes.dropdown}
        selectRef={sheet}
        selectTitle={props.sheetTitle}
        items={choices.map(({ code, label }) => ({ label, value: code === value }))}
        select={(label) => {
          // The sheet gives back only a label. With choices 1 "A" and 2 "B", a press on "B" finds
          // the second one and reports 2.
          const pressed = choices.find((choice) => choice.label === label);
          // Tests the choice and not its code, so a code of 0 or an empty one is still reported.
          if (pressed) onChange(pressed.code);
          sheet.current?.close();
        }}
        accessibilityLabel={props.sheetTestID}
      />
    </View>
  );
}

/**
 * Colours the star of a required field within its title.
 */
const tags = { star: { color: color.red } };

/**
 * The radius of 25 is half the minimum height of 50, which makes the ends of the field round. The
 * value takes the free width and so keeps the chevron at the far end.
 */
const styles = StyleSheet.create({
  title: { marginBottom: scale(8), ...text.smallSoftParagraph },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    minHeight: scale(50),
    paddingHorizontal: scale(16),
    borderRadius: scale(25),
    backgroundColor: color.wildSand,
  },
  value: { flex: 1, ...font.semiBold, fontSize: scale(15) },
});
