/*
 * Shows the start picture while `useSplashScreen` passes its checks, and whichever gate stops the
 * member. All that is shown follows from `gates`, and the choices made here go back to the hook as
 * callbacks. Navigation to the next screen happens in the hook, not here.
 */
import { StyleSheet, View } from 'react-native';
import { LogoIcon } from '../../../assets/brand/LogoIcon';
import { scale } from '../../../core/theme/windowDimensions';
import { MaintenanceView } from '../../../shared/maintenance/MaintenanceView';
import { BackgroundImage } from '../../../ui/basics/BackgroundImage';
import { AppVersion } from '../kit/AppVersion';
import { DynamicLinkListener } from './DynamicLinkListener';
import { MaintenaceAlert } from './MaintenaceAlert';
import { UpdateAppModal } from './UpdateAppModal';
import { useSplashScreen } from './useSplashScreen';

/** The first screen of every start. */
export function SplashScreen() {
  const { gates, reload, update, ignoreUpdate } = useSplashScreen();
  // This view replaces the whole page, so the link listener and the two pop-ups are not mounted
  // while it shows. `reload` resets the gates, which brings the page below back.
  if (gates.maintenanceMode) {
    const { endTimer, countDown } = gates;
    return <MaintenanceView isSplashScreen {...{ endTimer, countDown, reload }} />;
  }
  // Both pop-ups stay mounted and are switched by their gates. For a required update
  // `secondCallback` is undefined, which takes the way past it off the pop-up.
  return (
    <View style={styles.page}>
      <BackgroundImage isSplashScreen />
      <View>
        <LogoIcon width={scale(140)} height={scale(55)} />
      </View>
      <AppVersion isAbsolute />
      <DynamicLinkListener />
      <MaintenaceAlert showModal={gates.showMaintenaceAlert} />
      <UpdateAppModal
        showModal={gates.showUpdateAlert}
        firstCallback={update}
        secondCallback={gates.updateRequired ? undefined : ignoreUpdate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
