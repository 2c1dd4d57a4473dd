/*
 * Lays out the page from which a member calls for help: an explanation that scrolls, with the call
 * button, the contact sheet and the calling indicator beside it. A press on the button runs
 * sosCallApi, which raises the indicator, waits for callSos and lowers it again. A member whose
 * record has no secondaryAddress also sees a prompt that opens the contact sheet, and saving there
 * removes the prompt.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { SosContact } from '../../../shared/sosContact/SosContact';
import { BackgroundImage } from '../../../ui/basics/BackgroundImage';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { margin } from '../../../ui/pages/margin';
import { StyledText } from '../../../ui/styledText/StyledText';
import { CallingIndicator } from './CallingIndicator';
import { callSos } from './callSos';
import { LumoSosView } from './LumoSosView';
import { SosCallButton } from './SosCallButton';
import { SosNotif } from './SosNotif';

/** One press calls the insurer's assistance. */
export const LumoSos = (props: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.lumoSos} componentId={props.componentId}>
    <Assistance {...props} />
  </ModuleGate>
);

/**
 * A component of its own, so that its state and effects live inside ModuleGate and not around it.
 * Its effect returns refresh as the cleanup: it runs on unmount, by whatever way the page is left,
 * and also if refresh itself is replaced.
 */
function Assistance({ componentId, refresh }: ScreenProps) {
  const { adherent } = useStoredMember();
  const contact = useRef<BottomSheetHandle>(null);
  // Removes the prompt as soon as the sheet reports a save, without depending on adherent being
  // read again.
  const [isContactSaved, setContactSaved] = useState(false);
  const [isCalling, setCalling] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  // Whichever way the member goes: he may have left his emergency contact here.
  useEffect(() => refresh, [refresh]);

  async function sosCallApi() {
    // With no member in hand the indicator stays down: callSos has nothing to report for a
    // visitor, so there is no wait to cover.
    setCalling(adherent !== null);
    // callSos waits at most ten seconds for the report and swallows its failure, so a silent
    // server does not leave the indicator standing over the page.
    await callSos();
    setCalling(false);
  }

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <BackgroundImage />
      <ScrollView
        showsVerticalScrollIndicator={false}
        // What scrolls out of sight does so below the phone's clock.
        style={{ marginTop: top }}
        contentContainerStyle={[styles.page, { paddingBottom: bottom + scale(80) }]}
      >
        <BackArrow isThick isOnMargin tint={color.mineShaft} onPress={() => pop(componentId)} />
        <StyledText
          role="heading"
          text={translate('lumo_sos_page_title')}
          tagStyles={tagStyles}
          style={styles.title}
        />
        {adherent && !adherent.secondaryAddress && !isContactSaved && (
          <SosNotif openUpdateSheet={() => contact.current?.open()} />
        )}
        <LumoSosView />
      </ScrollView>
      <SosCallButton sosCallApi={sosCallApi} />
      <SosContact ref={contact} onSaved={() => setContactSaved(true)} />
      <CallingIndicator isCalling={isCalling} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  page: {
    alignItems: 'stretch',
    gap: scale(16),
    paddingTop: scale(16),
    paddingHorizontal: margin,
  },
  title: { ...font.semiBold, fontSize: scale(26), lineHeight: scale(33), color: color.mineShaft },
});

const tagStyles = { redText: { ...font.bold, color: color.sunsetOrange } };
