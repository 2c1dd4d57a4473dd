import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { isRTL } from '../../core/i18n/i18n';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { reach } from '../buttons/reach';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icon/Icon';

type Props = {
  onPress?: () => void;
  size?: number;
  isThick?: boolean;
  /** Its point stands where texts begin, not the room that every drawing has around it. */
  isOnMargin?: boolean;
  tint?: string;
  /** Read out in place of "back". */
  accessibilityLabel?: string;
  testID?: string;
  /** A text beside the arrow, pressed like it and read out. */
  children?: ReactNode;
};

/** The way back: it points to where reading starts. */
export function BackArrow({ onPress, size = 24, tint = color.white, ...props }: Props) {
  const arrow = isRTL() ? 'arrow-right' : 'arrow-left';
  return (
    <Touchable
      onPress={onPress}
      style={[styles.area, props.isOnMargin && { marginStart: reach.margin - scale(size) / 6 }]}
      accessibilityLabel={
        props.accessibilityLabel ?? (props.children ? undefined : translate('back'))
      }
      testID={props.testID}
    >
      <Icon name={props.isThick ? `${arrow}-thick` : arrow} size={scale(size)} color={tint} />
      {props.children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { ...reach, flexDirection: 'row', alignItems: 'center', gap: scale(6) },
});
