/*
 * Draws a cross that can be pressed, with an area enlarged by `reachOf`. Its spoken label joins
 * the word for deleting and the file's name, so that the crosses of several rows can be told
 * apart.
 */
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { reachOf } from '../../buttons/reach';
import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icon/Icon';

/**
 * All but `fileName` is passed on to the `Touchable`.
 */
type Props = { fileName: string; onPress?: () => void; testID?: string };

/** The red cross at the end of a file's row. */
export const RemoveButton = ({ fileName, ...area }: Props) => (
  <Touchable
    {...area}
    style={reachOf(11)}
    accessibilityLabel={`${translate('delete')} ${fileName}`}
  >
    <Icon name="close-circle" size={scale(22)} color={color.pomegranate} />
  </Touchable>
);
