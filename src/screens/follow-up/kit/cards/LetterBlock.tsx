/*
 * Shows a letter's title and name in a `ValueRow`, with a dashed download button under it. Without
 * a letter it renders nothing at all, so a caller can pass an optional result straight in. The
 * download itself is left to `onPress`.
 */
import { PdfIcon } from '../../../../assets/followUp/PdfIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { dashed } from '../../../../ui/buttons/dashed';
import { LHButtons } from '../../../../ui/buttons/LHButtons';
import type { Letter } from '../rules/letters';
import { Value, ValueRow } from './ValueRow';

type Props = {
  /** Missing where there is nothing to download. */
  letter?: Letter;
  /**
   * Receives the same letter that is shown, so the handler need not look it up again.
   */
  onPress: (letter: Letter) => void;
};

/** What the insurer wrote on a folder, and the button that downloads it. */
export const LetterBlock = ({ letter, onPress }: Props) =>
  letter && (
    <>
      <ValueRow>
        <Value title={translate(letter.title).trim()}>{translate(letter.name)}</Value>
      </ValueRow>
      <LHButtons
        {...dashed}
        icon={<PdfIcon width={scale(16)} height={scale(17)} color={color.forestGreen} />}
        dividerColor={color.forestGreen}
        title={translate('pec_detail_agreement_letter_button')}
        onPress={() => onPress(letter)}
      />
    </>
  );
