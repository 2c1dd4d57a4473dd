import dayjs from 'dayjs';
import type { StyleProp, TextStyle } from 'react-native';
import { spokenText } from '../../styledText/runs';
import { DateEntry } from '../parts/DateEntry';
import { Labelled, type LabelledProps } from './Labelled';
import { borderOf, fieldHeight, look } from './look';

export type DateFieldProps = LabelledProps & {
  /** "DD-MM-YYYY", as far as it is typed. */
  value: string | null;
  onChange: (text: string) => void;
  /** How many days before today the dialog begins. */
  minDays: number;
  /** A green border once the field is filled and has no error. */
  greenBorder?: boolean;
  /** Applied last to the field. */
  style?: StyleProp<TextStyle>;
};

export function DateField(props: DateFieldProps) {
  const { value, inputError, minDays, greenBorder } = props;
  return (
    <Labelled {...props}>
      <DateEntry
        value={value}
        onChange={props.onChange}
        earliest={dayjs().subtract(minDays, 'day').toDate()}
        height={fieldHeight}
        iconSize={18}
        isWrong={!!inputError}
        accessibilityLabel={props.label && spokenText(props.label)}
        testID={props.accessibilityLabel}
        style={[look.field, look.text, borderOf(inputError, greenBorder && !!value), props.style]}
      />
    </Labelled>
  );
}
