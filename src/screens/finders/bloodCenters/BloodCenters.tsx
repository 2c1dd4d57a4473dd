/*
 * Shows a web page from the configured address under the app's own title, with a loading indicator
 * until a second after it has loaded. WebPage does the loading and is given two things to work
 * with: isMapLink, to tell which addresses belong outside, and Failure, to show in place of a page
 * that does not load. The screen itself keeps only the loading state.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { AppConfig } from '../../../core/settings/AppConfig';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { WebPage } from '../../../platform/webPage';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { TitledPage } from '../../../ui/pages/TitledPage';

/** How addresses on the phone's map begin, behind "https://" and "www.". */
const mapLinks = ['google.com/maps', 'goo.gl/maps', 'maps.app.goo.gl'];

const isMapLink = (url: string) => mapLinks.some((link) => url.includes(link));

/** Where to give blood: somebody else's page. */
export function BloodCenters({ componentId }: ScreenProps) {
  // True from the start, as the page begins to load on mount. Nothing here sets it back to true,
  // so moving on to another address within the page does not bring the indicator back.
  const [isLoading, setLoading] = useState(true);
  const { bottom } = useSafeAreaInsets();
  return (
    <TitledPage title="blood_center_title" back={() => pop(componentId)}>
      <LoadingIndicator isLoading={isLoading}>
        {/* It leaves no room for the phone's lower bar by itself. */}
        <View style={[styles.page, { marginBottom: bottom }]}>
          <WebPage
            uri={AppConfig.bloodDonationUrl || 'about:blank'}
            // Its pictures come a little later.
            onLoaded={() => setTimeout(() => setLoading(false), 1000)}
            opensOutside={isMapLink}
            failure={<Failure />}
          />
        </View>
      </LoadingIndicator>
    </TitledPage>
  );
}

const Failure = () => (
  <View style={styles.failure}>
    <Text style={styles.title}>{translate('api_error_bottom_cnx_title')}</Text>
    <Text style={styles.text}>{translate('api_error_bottom_cnx_message')}</Text>
  </View>
);

/**
 * The order around the spreads matters: lineHeight follows text.paragraph and wins over it,
 * whereas textAlign comes first and would give way to one in the shared style.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: {
    flex: 1,
    justifyContent: 'center',
    gap: scale(10),
    padding: scale(32),
    backgroundColor: color.white,
  },
  title: { textAlign: 'center', ...text.cardTitle },
  text: {
    textAlign: 'center',
    ...text.paragraph,
    lineHeight: scale(21),
  },
});
