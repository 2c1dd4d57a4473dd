import type { Identified } from '../partIds';
import { Tick } from './Tick';

type Props = Identified & {
  /** What it chooses: read out, since the text stands beside it. */
  'aria-label': string;
  isChecked?: boolean;
  onChange?: () => void;
};

/** The round mark of one option of a choice. */
export const CheckBox = ({ isChecked = false, onChange, ...names }: Props) => (
  <Tick
    role="radio"
    isChecked={isChecked}
    onPress={onChange}
    accessibilityLabel={names['aria-label']}
    testID={names.accessibilityLabel}
  />
);
