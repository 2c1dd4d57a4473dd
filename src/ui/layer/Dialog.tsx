import { createContext, use, useEffect, useId, useRef } from 'react';
import { type HostInstance, Text, type TextProps, View, type ViewProps } from 'react-native';
import { focusTitle } from '../../platform/focus';

const TitleId = createContext<string | undefined>(undefined);

type Props = Omit<ViewProps, 'role'> & {
  /** An alert says something or asks, and waits for its buttons. */
  role: 'dialog' | 'alertdialog';
  /** Announces it where it shows no title. */
  label?: string;
};

/** What lies over the screens, announced by its title. */
export function Dialog({ label, ...props }: Props) {
  const titleId = useId();
  const dialog = useRef<HostInstance>(null);
  useEffect(() => {
    if (label && dialog.current) return focusTitle(dialog.current);
  }, [label]);
  const name = label ? { accessibilityLabel: label } : { 'aria-labelledby': titleId };
  return (
    <TitleId value={titleId}>
      <View ref={dialog} {...name} {...props} />
    </TitleId>
  );
}

/** The title of the dialog that it stands in; a plain heading anywhere else. */
export function DialogTitle(props: TextProps) {
  const id = use(TitleId);
  const title = useRef<HostInstance>(null);
  useEffect(() => {
    if (id && title.current) return focusTitle(title.current);
  }, [id]);
  return <Text ref={title} role="heading" id={id} {...props} />;
}
