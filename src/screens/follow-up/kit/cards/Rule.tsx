import { color } from '../../../../core/theme/color';
import { Divider } from '../../../../ui/basics/Divider';

/** A thin line across a card. */
export const Rule = () => <Divider height={1} color={color.alto} />;
