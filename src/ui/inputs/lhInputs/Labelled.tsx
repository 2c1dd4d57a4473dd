import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type Identified, partIds } from '../../partIds';
import { StyledText } from '../../styledText/StyledText';
import { ErrorLine } from '../parts/ErrorLine';
import { useWrongField } from '../parts/wrongFields';
import { look, tags } from './look';

export type LabelledProps = Identified & {
  /** May hold "<star>*</star>" to mark a required field. */
  label?: string;
  /** Shows under the field and colours its border, unless it is empty. */
  inputError?: string | null;
};

type Props = LabelledProps & {
  /** Stands in the identifiers of label and error, before their suffixes. */
  kind?: string;
  children: ReactNode;
};

/** A field between its label and its error. */
export function Labelled({ label, inputError, accessibilityLabel, kind = '', children }: Props) {
  const idOf = partIds(accessibilityLabel);
  const view = useWrongField(!!inputError);
  return (
    <View ref={view}>
      {label !== undefined && (
        <StyledText
          text={label}
          tagStyles={tags}
          style={look.label}
          testID={idOf(`${kind}_label`)}
        />
      )}
      {children}
      {!!inputError && (
        <ErrorLine text={inputError} style={look.error} testID={idOf(`${kind}_error`)} />
      )}
    </View>
  );
}
