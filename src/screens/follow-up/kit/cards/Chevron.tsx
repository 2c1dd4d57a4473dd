import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Icon } from '../../../../ui/icon/Icon';

/** Where the chevron of an open card points; a closed one's points the other way. */
export type WhenOpen = 'up' | 'down';

type Props = { isOpen: boolean; whenOpen: WhenOpen };

export const Chevron = ({ isOpen, whenOpen }: Props) => (
  <Icon
    name={isOpen === (whenOpen === 'up') ? 'chevron-up' : 'chevron-down'}
    size={scale(24)}
    color={color.grey}
  />
);
