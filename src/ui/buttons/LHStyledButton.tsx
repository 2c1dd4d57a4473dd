import { StyleSheet } from 'react-native';
import { scale } from '../../core/theme/windowDimensions';
import { partIds } from '../partIds';
import { LHTooltip } from '../tooltip/LHTooltip';
import { ButtonBox, type ButtonProps } from './ButtonBox';
import { ButtonTitle } from './ButtonTitle';

type Props = ButtonProps & {
  height?: number;
  /** Identifies the title where its name does not follow from that of the button. */
  titleID?: string;
  /** While true, a bubble with `description` points at the title. */
  toolTipVisible?: boolean;
  description?: string;
  /** Asked for by a touch elsewhere; until the owner does so, the button can't be pressed. */
  hideToolTip?: () => void;
};

/** The button of the main actions of forms, as wide as what holds it. */
export function LHStyledButton({ title, titleColor, accessibilityLabel, ...props }: Props) {
  const { height, titleID, toolTipVisible = false, description, hideToolTip, ...box } = props;
  const idOf = partIds(accessibilityLabel);
  const label = { title, color: titleColor, size: scale(16) };
  return (
    <ButtonBox
      {...box}
      style={[styles.box, { minHeight: height }]}
      accessibilityLabel={idOf('_button')}
    >
      {toolTipVisible ? (
        // Over the button stands what it is for.
        <LHTooltip
          toolTipVisible
          placement="bottom"
          description={description}
          hideToolTip={hideToolTip}
        >
          <ButtonTitle {...label} />
        </LHTooltip>
      ) : (
        <ButtonTitle {...label} testID={titleID ?? idOf('_text')} />
      )}
    </ButtonBox>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scale(1),
    borderRadius: scale(13),
    paddingHorizontal: scale(8),
  },
});
