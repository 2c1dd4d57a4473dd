/*
 * Shows a card with an icon, a titled message and one button on a layer over the screen. It has no
 * state: show comes from the caller, and each way of closing calls the same close. The Pressable
 * around the card catches the taps beside the button when closesAnywhere is set.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { Icon } from '../../../ui/icon/Icon';
import { Layer } from '../../../ui/layer/Layer';
import { Card } from '../../../ui/popups/Card';
import { TitledMessage } from '../../../ui/popups/TitledMessage';

/**
 * Title and button are keys and get translated here, while text must arrive translated.
 */
type Props = {
  /**
   * Stays true until the caller changes it, so close has to do that.
   */
  show: boolean;
  title: TextKey;
  /** May hold "<boldText>". */
  text: string;
  button: TextKey;
  /**
   * May be called by the button or by a tap around it, so it shouldn't count on which one it was.
   */
  close: () => void;
  /** A tap anywhere closes it, not only one on its button. */
  closesAnywhere?: boolean;
  /**
   * Each may be left out; that part then has no id.
   */
  testIDs?: { title?: string; text?: string; button?: string };
};

/** Says what is good to know before the member goes on. */
export const NoticePopUp = (props: Props) => (
  <Layer visible={props.show}>
    <Pressable
      onPress={props.closesAnywhere ? props.close : undefined}
      // Its button is there for keyboards and screen readers.
      accessible={false}
      focusable={false}
      style={styles.window}
    >
      <Card>
        <View style={styles.drawing}>
          <Icon name="file-document-outline" size={scale(40)} color={color.forestGreen} />
        </View>
        <TitledMessage
          title={translate(props.title)}
          message={props.text}
          titleTestID={props.testIDs?.title}
          messageTestID={props.testIDs?.text}
        />
        <GreenButton
          title={translate(props.button)}
          onPress={props.close}
          testID={props.testIDs?.button}
        />
      </Card>
    </Pressable>
  </Layer>
);

/**
 * The window fills the layer, so with closesAnywhere a tap far from the card counts too, and it
 * centres the card both ways.
 */
const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
  },
  drawing: { alignItems: 'center' },
});
