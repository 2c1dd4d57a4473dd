import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyledText } from '../../styledText/StyledText';
import { ErrorLine } from '../parts/ErrorLine';
import { look, tags } from './look';

export type LabelledProps = {
  /** May hold "<star>*</star>" to mark a required field. */
  label?: string;
  /** Shows under the field and colours its border, unless it is empty. */
  inputError?: string | null;
  /** The parts of the field have this label, followed by a suffix. */
  accessibilityLabel?: string;
};

type Props = LabelledProps & {
  /** Between the accessibility label and the suffixes of label and error. */
  kind?: string;
  children: ReactNode;
};

/** A field between its label and its error. */
export function Labelled({ label, inputError, accessibilityLabel, kind = '', children }: Props) {
  const name = accessibilityLabel && accessibilityLabel + kind;
  return (
    <View>
      {label !== undefined && (
        <StyledText
          text={label}
          tagStyles={tags}
          style={look.label}
          accessibilityLabel={name && `${name}_label`}
        />
      )}
      {children}
      {!!inputError && (
        <ErrorLine
          text={inputError}
          style={look.error}
          accessibilityLabel={name && `${name}_error`}
        />
      )}
    </View>
  );
}
