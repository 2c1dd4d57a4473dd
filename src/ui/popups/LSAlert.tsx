/*
 * Shows a message over the screens, with an optional title and none, one or two buttons. The props
 * are a union told apart by the handlers that are there, and the buttons are drawn from the same
 * checks. It keeps no state and doesn't hide itself after a press: the handler has to make the
 * caller turn `show` off. The texts scroll, while the buttons stay below them.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { windowDimensions } from '../../core/theme/windowDimensions';
import { Divider } from '../basics/Divider';
import { FadingTouchable } from '../buttons/FadingTouchable';
import { Dialog, DialogTitle } from '../layer/Dialog';
import { Layer } from '../layer/Layer';
import { spokenText } from '../styledText/runs';
import { StyledText } from '../styledText/StyledText';

/**
 * The handlers are declared as undefined, not left out, so that code may read them on the whole
 * union and narrow it by them.
 */
type NoButton = { onClickFirstButton?: undefined; onClickSecondButton?: undefined };

/**
 * Either the translated "OK" or a label of its own: `confirmation` decides, and without it the
 * label is required.
 */
type OneButton = {
  onClickFirstButton: () => void;
  onClickSecondButton?: undefined;
} & (
  | { /** The button says "OK". */ confirmation: true }
  | { confirmation?: false; firstButtonLabel: string }
);

/**
 * `confirmation` can't be true here, so a question with two buttons has to name both answers.
 */
type TwoButtons = {
  onClickFirstButton: () => void;
  onClickSecondButton: () => void;
  confirmation?: false;
  firstButtonLabel: string;
  secondButtonLabel: string;
};

export type LSAlertProps = {
  show?: boolean;
  title?: string;
  /** May hold inline tags. */
  message: string;
} & (NoButton | OneButton | TwoButtons);

/** Says something, or asks; only its buttons act. */
export function LSAlert(props: LSAlertProps) {
  // The buttons' props are read from `props` itself further down: checking a handler there tells
  // the compiler which labels exist.
  const { show = false, title, message } = props;
  // Without a title, or with an empty one, the dialog is labelled by the spoken form of its
  // message.
  return (
    <Layer visible={show}>
      <Dialog
        role="alertdialog"
        label={title ? undefined : spokenText(message)}
        style={styles.card}
      >
        <ScrollView style={styles.texts}>
          {title ? <DialogTitle style={[styles.text, styles.title]}>{title}</DialogTitle> : null}
          <StyledText text={message} style={styles.text} />
        </ScrollView>
        <Divider height={1} color={color.lightGrey} />
        {props.onClickFirstButton && (
          <View style={styles.buttons}>
            <AlertButton
              label={props.confirmation ? translate('ok') : props.firstButtonLabel}
              onPress={props.onClickFirstButton}
            />
            {props.onClickSecondButton && (
              <>
                <Divider width={1} color={color.lightGrey} />
                <AlertButton label={props.secondButtonLabel} onPress={props.onClickSecondButton} />
              </>
            )}
          </View>
        )}
      </Dialog>
    </Layer>
  );
}

function AlertButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <FadingTouchable onPress={onPress} style={styles.button}>
      <Text style={styles.label}>{label}</Text>
    </FadingTouchable>
  );
}

/**
 * A ScrollView grows by default; `flexGrow: 0` lets a short message make a short card. A long one
 * scrolls once the card has reached half of its parent's height.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxHeight: '50%',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  texts: { flexGrow: 0 },
  text: {
    margin: 10,
    textAlign: 'center',
    ...font.regular,
    fontSize: 16,
    color: color.black,
  },
  title: { ...font.bold, fontSize: 20 },
  buttons: { flexDirection: 'row', minHeight: windowDimensions.width * 0.1 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...font.semiBold, fontSize: 16, color: color.darkPastelGreen },
});
