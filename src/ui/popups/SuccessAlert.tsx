/*
 * Fills a picture alert with a smiling face, a title, a text and one button. The owner holds the
 * visibility, and the button's press is the one thing reported back to it.
 */
import { StyleSheet, View } from 'react-native';
import { SmilingFace } from '../../assets/startup/SmilingFace';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { partIds } from '../partIds';
import { PictureAlert } from './PictureAlert';
import { TextButton } from './TextButton';

type Props = {
  show: boolean;
  title: string;
  /** May hold inline tags. */
  text: string;
  button: string;
  /** Hides the pop-up, which never does so itself. */
  onPress: () => void;
  testID?: string;
};

/** Says that something went well. */
export function SuccessAlert({ show, title, text, button, onPress, testID }: Props) {
  // One base serves the ids of all the parts, each with its own ending, such as `_title` or
  // `_button`.
  const idOf = partIds(testID);
  return (
    <PictureAlert
      visible={show}
      drawing={<SmilingFace color={color.forestGreen} width={scale(56)} height={scale(56)} />}
      drawingTestID={idOf('_icon')}
      title={title}
      titleTestID={idOf('_title')}
      message={text}
      messageTestID={idOf('_text_info')}
    >
      <View style={styles.button}>
        <TextButton
          label={button}
          color={color.forestGreen}
          onPress={onPress}
          testID={idOf('_button')}
        />
      </View>
    </PictureAlert>
  );
}

/**
 * In a column, `flex-end` moves the button to the trailing side instead of stretching it over the
 * whole width.
 */
const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', marginHorizontal: scale(8) } });
