import { createContext, use, useId } from 'react';
import { Text, type TextProps, View, type ViewProps } from 'react-native';

const TitleId = createContext<string | undefined>(undefined);

type Props = Omit<ViewProps, 'role'> & {
  /** An alert says something or asks, and waits for its buttons. */
  role: 'dialog' | 'alertdialog';
};

/** What lies over the screens, announced by its title. */
export function Dialog(props: Props) {
  const titleId = useId();
  return (
    <TitleId value={titleId}>
      <View aria-labelledby={titleId} {...props} />
    </TitleId>
  );
}

/** The title of the dialog that it stands in; a plain heading anywhere else. */
export const DialogTitle = (props: TextProps) => (
  <Text role="heading" id={use(TitleId)} {...props} />
);
