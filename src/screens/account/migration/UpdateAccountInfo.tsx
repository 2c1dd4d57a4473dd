/*
 * Draws the opening step of the move to a new login: logo, drawing, an explanation and two
 * actions. It holds no state. One action opens the help of the surrounding AccountPage through
 * useHelp; the other calls updateAccountInfo, with which the parent goes on to the next step.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NewLoginDrawing } from '../../../assets/account/NewLoginDrawing';
import { LogoIcon } from '../../../assets/brand/LogoIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { StyledText } from '../../../ui/styledText/StyledText';
import { StepTitle } from '../kit/page/StepTitle';
import { useHelp } from '../kit/page/useHelp';

/** Says why an e-mail address is no login any more. */
export function UpdateAccountInfo({ updateAccountInfo }: { updateAccountInfo: () => void }) {
  // Called below through an arrow function without arguments, and that matters: the opener takes
  // an optional analytics tag and fires whatever it is given. Passed straight to onPress, it would
  // receive the press event and fire that as a tag.
  const showOnboardingHelp = useHelp();
  return (
    <View style={styles.page}>
      <LogoIcon width={scale(118)} height={scale(46)} />
      <NewLoginDrawing width={scale(234)} height={scale(239)} />
      <View style={styles.texts}>
        <StepTitle
          text={translate('sign_in_update_info_page_title')}
          tagStyles={{ identifiants: { color: color.forestGreen } }}
          style={styles.title}
        />
        <StyledText
          text={translate('sign_in_update_info_page_text_info')}
          tagStyles={{ moreBold: { ...font.bold, color: color.catalinaBlue } }}
          style={styles.text}
        />
      </View>
      <View style={styles.actions}>
        <Touchable onPress={() => showOnboardingHelp()} style={styles.action}>
          <Icon name="headset" size={scale(20)} color={color.emperor} />
          <Text style={styles.help}>{translate('login_help')}</Text>
        </Touchable>
        <Touchable onPress={updateAccountInfo} style={styles.action}>
          <Text style={styles.update}>{translate('remote_config_download_button')}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The page grows to fill the scroller, and the automatic top margin pushes the actions to its
 * lower end; on a short window the content scrolls instead. The title's colour replaces the green
 * of StepTitle, and the tagged words in it are set back to green. The two actions wrap onto
 * separate lines when their labels are too wide for one.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: verticalScale(20) },
  texts: { alignSelf: 'stretch', gap: verticalScale(12) },
  title: { color: color.mineShaft },
  text: { ...text.softParagraph, lineHeight: scale(22) },
  actions: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: 'auto',
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 44 },
  help: { ...font.semiBold, fontSize: scale(15), color: color.emperor },
  update: { ...font.bold, fontSize: scale(17), color: color.forestGreen },
});
