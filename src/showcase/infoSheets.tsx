/*
 * Opens two information sheets, one with tabs and one with a plain list of texts and a button.
 * Neither sheet has its visibility in state here: each is opened by calling `open` on its own ref,
 * from a plain button or an `InfoButton`.
 */
import { useRef } from 'react';
import { Button, View } from 'react-native';
import { pecInfo } from '../shared/depositInfo/pecInfo';
import type { BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';
import { InfoButton } from '../ui/infoSheet/InfoButton';
import { InfoSheet } from '../ui/infoSheet/InfoSheet';

export default function InfoSheets() {
  // The refs are null until the sheets have mounted, hence the optional calls; a press before that
  // does nothing. Each sheet needs a ref of its own to open independently.
  const withTabs = useRef<BottomSheetHandle>(null);
  const plain = useRef<BottomSheetHandle>(null);
  return (
    <>
      <Button title="Onglets" onPress={() => withTabs.current?.open()} />
      <InfoSheet ref={withTabs} title="create_pec_info_title" tabs={pecInfo} />

      <View style={{ alignItems: 'flex-end' }}>
        <InfoButton about="Lumo SOS" onPress={() => plain.current?.open()} />
      </View>
      <InfoSheet
        ref={plain}
        title="lumo_sos_info_sheet_title"
        texts={[
          ['subheading', 'sign_up_account_creation_info_sheet_first_line'],
          ['text', 'lumo_sos_info_sheet_content'],
          ['notice', 'devis_deposit_info_second_tab_text_2'],
          ['note', 'create-amc-third-step-info-sheet-first-tab-nb-text'],
        ]}
        button="alert_close"
      />
    </>
  );
}
