/*
 * Shows a campaign as a full page: logo, optional picture, title, HTML content and up to two
 * buttons. All of it is read from the shared campaign helper during render, with no state here, so
 * the helper has to hold the campaign before this screen opens. The first button dismisses the
 * campaign and the second, shown only when there is a redirection, lets the helper navigate.
 */
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LogoIcon } from '../../../assets/brand/LogoIcon';
import { translate } from '../../../core/i18n/translate';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { CampaignHelper } from '../../../core/services/CampaignHelper';
import { AppConfig } from '../../../core/settings/AppConfig';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { TextButton } from '../../../ui/popups/TextButton';
import { StyledText } from '../../../ui/styledText/StyledText';
import { HtmlText } from '../kit/html/HtmlText';

/** What the publisher tells members when they come home. */
export function CampaignScreen({ componentId }: ScreenProps) {
  const campaign = CampaignHelper.getInstance();
  const { top, bottom } = useSafeAreaInsets();
  // A path that is appended to the content server's address, so a complete address wouldn't work
  // here. Without one, the logo stands alone.
  const image = campaign.getImage();

  // Without an id there is nothing to ignore and the screen just closes. Otherwise the helper gets
  // the id along with the screen's own, and nothing is popped here. The comparison is with null,
  // so an id of 0 still counts as one.
  function ignore() {
    const id = campaign.getCampaignId();
    if (id === null) pop(componentId);
    else void campaign.ignoreCampaign(id, componentId);
  }

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <ScrollView
        contentContainerStyle={[
          styles.page,
          { paddingTop: top + scale(24), paddingBottom: bottom + scale(28) },
        ]}
      >
        <View style={styles.pictures}>
          <LogoIcon width={scale(140)} height={scale(55)} />
          {image && (
            <Image
              source={{ uri: `${AppConfig.strapiUrl}${image}` }}
              resizeMode="contain"
              style={styles.picture}
            />
          )}
        </View>
        <StyledText
          role="heading"
          text={campaign.getTitle() ?? ''}
          tagStyles={tagStyles}
          style={styles.title}
        />
        <HtmlText html={campaign.getContent() ?? ''} width={windowDimensions.width - 2 * margin} />
        <View style={styles.buttons}>
          <TextButton
            label={translate('campaign_cancel_btn')}
            color={color.grey}
            labelStyle={styles.button}
            onPress={ignore}
          />
          {campaign.getRedirection() && (
            <View style={styles.action}>
              <TextButton
                label={campaign.getButtonLabelRedirection() ?? ''}
                color={color.forestGreen}
                labelStyle={styles.button}
                onPress={() =>
                  campaign.navigateTo(campaign.getRedirectTo(), componentId, campaign.getUrl())
                }
              />
            </View>
          )}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Shared by the page's padding and the width given to the HTML, which has to be told its width: on
 * a window of 390 with a margin of 20, that is 350. It must stand before the style sheet, which
 * reads it as the module loads.
 */
const margin = scale(20);

/**
 * The page grows to at least the height of the screen, and the automatic top margin then pushes
 * the buttons to its bottom. Under longer content they simply follow and scroll with it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  page: { flexGrow: 1, gap: scale(16), paddingHorizontal: margin },
  pictures: { alignItems: 'center', gap: scale(12) },
  picture: { width: scale(300), height: scale(300) },
  title: { ...font.bold, fontSize: scale(26.4), lineHeight: scale(33), color: color.mineShaft },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: scale(24),
    marginTop: 'auto',
    paddingTop: scale(16),
  },
  // The publisher may call it something long.
  action: { flexShrink: 1 },
  button: { ...font.semiBold, fontSize: scale(16) },
});

const tagStyles = { green: { color: color.forestGreen } };
