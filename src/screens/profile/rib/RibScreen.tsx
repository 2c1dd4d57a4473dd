/*
 * Shows the account in use and, below it, a request that waits or was refused; without an account
 * record an explanation stands in their place. `useRibScreen` holds the data and the history
 * sheet, and this component lays them out. One `useRequests` result goes to both that hook and
 * `RibPage`, so the page shows the loads and failures of the hook. The clock needs an account
 * record, too.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { pop } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import type { RibSummary } from '../../../core/server/records/rib';
import { color } from '../../../core/theme/color';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { Explained, explainedStyles } from '../kit/rib/Explained';
import { navigateToRibForm } from '../kit/rib/navigateToRibForm';
import { RibBlock } from '../kit/rib/RibBlock';
import { RibPage } from '../kit/rib/RibPage';
import { HistoriquesRbsheet } from './HistoriquesRbsheet';
import { type RibProps, useRibScreen } from './useRibScreen';

/** The bank account that is paid to, and what became of the last request for another one. */
export function RibScreen(props: RibProps) {
  const { componentId } = props;
  const requests = useRequests();
  const { ribs, ...rib } = useRibScreen(props, requests);
  const { mainBenifit } = useStoredMember();
  const leave = () => pop(componentId);
  // The back button and the arrow do the same here, unlike on the page of a past request.
  useBackButton(leave);
  // One summary feeds both blocks. The first is fixed to 'V' and `ribValid`. The second appears
  // for two codes only: 'W' takes its number from `ribInstance`, 'R' from `ribRejected`. Any other
  // code leaves the first block alone.
  return (
    <RibPage
      title="rib_page_my_bank_account_page_header"
      onBack={leave}
      onHistory={ribs ? rib.showHistory : undefined}
      isLoading={requests.isLoading}
      requests={requests}
      dialogs={
        <HistoriquesRbsheet
          ref={rib.historySheet}
          {...rib.history}
          navigateToRibDetails={rib.navigateToRibDetails}
        />
      }
    >
      {ribs ? (
        <>
          <RibBlock
            codeStatus="V"
            text={getValidRibInfoText(ribs)}
            ribValue={ribs.ribValid}
            ribBanque={ribs.lastBank}
            mainBenifit={mainBenifit}
            navigateToRibForm={() => navigateToRibForm(props, ribs.ribValid)}
          />
          {(ribs.statusCode === 'W' || ribs.statusCode === 'R') && (
            <RibBlock
              codeStatus={ribs.statusCode}
              reason={ribs.reason}
              ribValue={ribs.statusCode === 'W' ? ribs.ribInstance : ribs.ribRejected}
              ribBanque={ribs.bank}
              date={ribs.entryDate}
              mainBenifit={mainBenifit}
              document={rib.rejectedDocument}
            />
          )}
        </>
      ) : (
        <NoAccount />
      )}
    </RibPage>
  );
}

/** What a request means for the account in use. */
function getValidRibInfoText({ statusCode }: RibSummary): TextKey {
  // This reads the code of the request, not the 'V' of the block it is for, and its result
  // replaces the text that `ribStatusOf` has for 'V'.
  if (statusCode === 'W') return 'valid-rib-info-text-with-in-progress';
  if (statusCode === 'R') return 'rib-screen-valid-rib-text-info-with-rejected-rib';
  // The same key as in the status table, so without a waiting or refused request the account reads
  // as usual.
  return 'rib_page_info_text';
}

/**
 * The second paragraph borrows the styles of `Explained` and differs in colour only.
 */
const NoAccount = () => (
  <View style={explainedStyles.block}>
    <Explained
      title="rib_page_no_bank_account_page_title"
      text="rib_page_no_bank_account_page_text_1"
      isInCapitals
    />
    <Text style={[explainedStyles.text, styles.promise]}>
      {translate('rib_page_no_bank_account_page_text_2')}
    </Text>
  </View>
);

const styles = StyleSheet.create({ promise: { color: color.forestGreen } });
