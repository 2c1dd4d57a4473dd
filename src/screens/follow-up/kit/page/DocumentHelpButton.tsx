/*
 * Renders a sentence that ends in a link, and a press on the link pushes the help screen with the
 * folder's number. The link is a `Text` nested in a `Text`, so it flows and wraps with the
 * sentence as one paragraph.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { navigate, navigationType } from '../../../../core/navigation/navigate';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = { folderNumber: string; componentId: string };

/** Leads to the help that a member can ask for with this folder. */
export const DocumentHelpButton = ({ folderNumber, componentId }: Props) => (
  <Text style={styles.text}>
    {translate('help_section_document_text')}
    <Text
      role="link"
      style={styles.link}
      onPress={() =>
        navigate(navigationType.push, ScreenNames.helpSection, componentId, { folderNumber })
      }
    >
      {translate('help_section_document_button')}
    </Text>
  </Text>
);

/**
 * The nested link inherits from `text` whatever `link` does not set itself.
 */
const styles = StyleSheet.create({
  text: { ...text.note, lineHeight: scale(20) },
  link: { ...font.semiBold, color: color.forestGreen, textDecorationLine: 'underline' },
});
