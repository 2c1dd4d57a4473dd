import { PdfIcon } from '../../../assets/followUp/PdfIcon';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { bordersTypes } from '../../../ui/basics/bordersTypes';
import { LHButtons } from '../../../ui/buttons/LHButtons';
import { Value, ValueRow } from './ValueRow';

type Props = {
  /** "E-document", by the key that its folder has for it. */
  title: TextKey;
  /** Which document it is. */
  name: TextKey;
  onPress: () => void;
};

/** What the insurer wrote on a folder, and the button that downloads it. */
export const LetterBlock = ({ title, name, onPress }: Props) => (
  <>
    <ValueRow>
      <Value title={translate(title).trim()}>{translate(name)}</Value>
    </ValueRow>
    <LHButtons
      icon={<PdfIcon width={scale(16)} height={scale(17)} color={color.forestGreen} />}
      dividerColor={color.forestGreen}
      title={translate('pec_detail_agreement_letter_button')}
      titleColor={color.forestGreen}
      backgroundColor={color.feta}
      borderColor={color.forestGreen}
      borderType={bordersTypes.dashed}
      onPress={onPress}
    />
  </>
);
