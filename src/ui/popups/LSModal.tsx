/*
 * Puts a card with a picture, a title, a message and one or two buttons into a layer. The props go
 * whole to the picture part, which chooses between a component of the caller's and a drawing from
 * the pop-up set. Nothing is remembered here: a press calls the function that came with that
 * button, and the card stays until the caller turns `showModal` off.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PopUpIconName } from '../../assets/popups/PopUpIconNames';
import { PopUpIcons } from '../../assets/popups/PopUpIcons';
import { scale } from '../../core/theme/windowDimensions';
import { FadingTouchable } from '../buttons/FadingTouchable';
import { Layer } from '../layer/Layer';
import { Settling } from '../layer/Settling';
import { type Identified, partIds } from '../partIds';
import { Card } from './Card';
import { TextButton } from './TextButton';
import { TitledMessage } from './TitledMessage';

/**
 * The shape taken when `svgIcon` is left out. `iconName` may be missing as well: then no picture
 * is drawn.
 */
type Picture = {
  svgIcon?: false;
  /** A drawing of the caller's own, shown at the size of the pop-up's pictures. */
  iconName?: ComponentType<{ width: number; height: number }>;
};

/**
 * `svgIcon: true` tells the two shapes apart and makes the name, width and height required
 * together.
 */
type NamedDrawing = {
  svgIcon: true;
  svgIconName: PopUpIconName;
  svgWidth: number;
  svgHeight: number;
  SvgColor?: string;
};

/**
 * Ties the label to its function: a test that `secondButton` is set lets the compiler accept the
 * reading of the other two.
 */
type SecondButton =
  | { secondButton: string; secondButtonFunction: () => void; secondButtonColor?: string }
  | { secondButton?: undefined };

export type LSModalProps = Identified & {
  showModal?: boolean;
  title: string;
  /** May hold inline tags. */
  infoText: string;
  firstButton: string;
  /** Hides the pop-up, which never does so itself. */
  firstButtonFunction: () => void;
  firstButtonColor?: string;
} & (Picture | NamedDrawing) &
  SecondButton;

/** Asks for a confirmation or reports a local failure; only its buttons end it. */
export function LSModal(props: LSModalProps) {
  const { showModal = false, accessibilityLabel } = props;
  const idOf = partIds(accessibilityLabel);
  return (
    <Layer visible={showModal}>
      <Card testID={idOf('_image')}>
        <View style={styles.picture}>
          <TopPicture {...props} />
        </View>
        <TitledMessage
          title={props.title}
          message={props.infoText}
          titleTestID={idOf('_title')}
          messageTestID={idOf('_description')}
        />
        <View style={styles.buttons}>
          <TextButton
            area={FadingTouchable}
            label={props.firstButton}
            color={props.firstButtonColor}
            onPress={props.firstButtonFunction}
            testID={idOf('_first_button')}
          />
          {props.secondButton && (
            <TextButton
              area={FadingTouchable}
              label={props.secondButton}
              color={props.secondButtonColor}
              onPress={props.secondButtonFunction}
              testID={idOf('_second_button')}
            />
          )}
        </View>
        {/* One question may follow another in the same card. */}
        <Settling key={props.infoText} />
      </Card>
    </Layer>
  );
}

function TopPicture(props: Picture | NamedDrawing) {
  // Past this branch `svgIcon` is false or absent, so the compiler lets `iconName` be read.
  if (props.svgIcon) {
    const { svgIconName, svgWidth, svgHeight, SvgColor } = props;
    return <PopUpIcons type={svgIconName} width={svgWidth} height={svgHeight} color={SvgColor} />;
  }
  // Renamed with a capital because JSX takes a lower-case name for a built-in element.
  const { iconName: Drawing } = props;
  return Drawing && <Drawing width={pictureSize} height={pictureSize} />;
}

/**
 * Used for both sides, so a caller's component gets a square; a named drawing brings its own width
 * and height.
 */
const pictureSize = scale(29);

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
