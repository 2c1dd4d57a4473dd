import { Tick } from './Tick';

type Props = { isChecked?: boolean; onChange?: () => void; accessibilityLabel?: string };

/** The round mark of one option of a choice. */
export const CheckBox = ({ isChecked = false, onChange, accessibilityLabel }: Props) => (
  <Tick
    role="radio"
    isChecked={isChecked}
    onPress={onChange}
    accessibilityLabel={accessibilityLabel}
  />
);
