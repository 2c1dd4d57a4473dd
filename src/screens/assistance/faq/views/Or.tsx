/*
 * Puts the translated "or" between two lines, to part the search field from the themes below it.
 */
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { BetweenLines } from './BetweenLines';

/** Between the two ways to an answer. */
export const Or = () => <BetweenLines text={translate('or')} style={style} />;

/**
 * Read only when Or renders, by which time it is defined.
 */
const style = { ...font.medium, fontSize: scale(14), color: color.grey };
