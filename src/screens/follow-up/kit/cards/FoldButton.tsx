import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { Fold } from '../../../../ui/basics/useFold';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Chevron, type WhenOpen } from './Chevron';

type Props = {
  fold: Fold;
  whenOpen: WhenOpen;
  /** Read out: it shows a chevron alone. */
  label: TextKey;
};

/** Opens and closes a card whose head is no title. */
export const FoldButton = ({ fold, whenOpen, label }: Props) => (
  <Touchable
    onPress={fold.toggle}
    aria-expanded={fold.isOpen}
    accessibilityLabel={translate(label)}
    style={reach}
  >
    <Chevron isOpen={fold.isOpen} whenOpen={whenOpen} />
  </Touchable>
);
