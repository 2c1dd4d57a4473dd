import { type ReactNode, useRef } from 'react';
import type { BottomSheetHandle } from '../bottomSheet/BottomSheet';
import { InputTypes } from './InputTypes';
import { LHInputs } from './LHInputs';
import type { LabelledProps } from './lhInputs/Labelled';

export type Choice<Code> = { code: Code; label: string; icon?: ReactNode };

type Props<Code> = Omit<LabelledProps, 'accessibilityLabel'> & {
  choices: readonly Choice<Code>[];
  /** The code of the chosen one. */
  value: Code | null;
  onChange: (code: Code) => void;
  /** Shows while nothing is chosen. */
  placeholder?: string;
  /** Stands over the choices. */
  sheetTitle: string;
  testID?: string;
};

/** One of several, chosen in a sheet. What it holds and tells is a code, the same in every language. */
export function ChoiceField<Code extends string | number>(props: Props<Code>) {
  const { choices, value, onChange, sheetTitle, testID, ...field } = props;
  const sheet = useRef<BottomSheetHandle>(null);
  const chosen = choices.find(({ code }) => code === value);
  return (
    <LHInputs
      {...field}
      accessibilityLabel={testID}
      type={InputTypes.dropdown}
      selectedType={chosen?.label ?? null}
      selectedIcon={chosen?.icon}
      selectItems={choices.map(({ code, ...item }) => ({ ...item, value: code === value }))}
      selectTitle={sheetTitle}
      selectRef={sheet}
      openTypeList={() => sheet.current?.open()}
      select={(label) => {
        const pressed = choices.find((choice) => choice.label === label);
        if (pressed) onChange(pressed.code);
        sheet.current?.close();
      }}
    />
  );
}
