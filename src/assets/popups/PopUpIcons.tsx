import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { CheckConfirmationIcon } from './CheckConfirmationIcon';
import { ComingSoonIcon } from './ComingSoonIcon';
import { NoDocsIcon } from './NoDocsIcon';
import type { PopUpIconName } from './PopUpIconNames';
import { RereIconForCanceling } from './RereIconForCanceling';

const drawings: Record<PopUpIconName, ComponentType<SvgProps>> = {
  comingSoon: ComingSoonIcon,
  noDocs: NoDocsIcon,
  rereIconForCanceling: RereIconForCanceling,
  checkConfirmationIcon: CheckConfirmationIcon,
};

type Props = {
  type?: PopUpIconName;
  width?: number;
  height?: number;
  /** For the drawings that have no colour of their own. */
  color?: string;
};

/** The drawing of a pop-up, by its name; any other name draws nothing. */
export function PopUpIcons({ type, ...props }: Props) {
  const Drawing = type && drawings[type];
  return Drawing ? <Drawing {...props} /> : null;
}
