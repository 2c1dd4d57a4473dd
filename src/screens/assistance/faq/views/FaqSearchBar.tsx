/*
 * Shows the FAQ's search field, whose text lives in useFaq: each change goes up and comes back as
 * the value. The button that clears it sends an empty text and not null, which brings the themes
 * back.
 */
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Icon } from '../../../../ui/icon/Icon';
import { InputTypes } from '../../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../../ui/inputs/LHInputs';

type Props = {
  /**
   * Null until something is typed, and again once a theme is chosen.
   */
  faqSearchingValue: string | null;
  onChangeSearchbarValue: (text: string) => void;
};

/** Searches with every letter. */
export const FaqSearchBar = ({ faqSearchingValue, onChangeSearchbarValue }: Props) => (
  <LHInputs
    type={InputTypes.defaultInput}
    label={translate('app_faq_page_search_bar_label')}
    placeholder={translate('app_faq_page_search_bar_placeholder')}
    value={faqSearchingValue}
    onChange={onChangeSearchbarValue}
    LeftIcon={<Icon name="magnify" size={scale(20)} color={color.grey} />}
    greenBorder
    cancelButton
    deleteText={() => onChangeSearchbarValue('')}
  />
);
