/*
 * Shows what was entered, in four cards, before it is sent. The page keeps no copy: it reads the
 * form and the upload slots as they are at each render, so a change made in an edit, or one that
 * was dropped, shows on return. Each card's pencil calls `pec.update` with the step to open, and
 * the send button calls `pec.createOfflinePec`.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { RecapCard } from '../../kit/recap/RecapCard';
import { RecapFiles } from '../../kit/recap/RecapFiles';
import { RecapPage } from '../../kit/recap/RecapPage';
import { RecapRows } from '../../kit/recap/RecapRows';
import { identityRows, serviceRows } from '../parts/recapRows';
import type { PecOffline } from '../usePecOffline';

/** All that the request will carry; each step can be opened again. */
export function OfflinePecRecap({ pec }: { pec: PecOffline }) {
  // `back` is not a pencil: it goes to the step before this one and remembers nothing, so what is
  // changed after it cannot be undone with `leaveEdit`.
  const { form, titleRef, back } = pec.journey;
  // `serviceRows` takes `pec.services` besides the form, because the form holds the service as a
  // code and not as a name. The files come from `pec.uploads`, as they are no part of the form.
  // The phone number is shown just as it was typed.
  return (
    <RecapPage
      title={translate('pec_offline_page_recap_title')}
      titleRef={titleRef}
      back={back}
      send={pec.createOfflinePec}
      testIDs={{
        title: 'pec_offline_page_recap_title',
        back: 'pec_offline_page_recap_go_back',
        send: 'pec_offline_page_recap_validate',
      }}
    >
      <RecapCard
        title={translate('pec_offline_page_recap_phone_label')}
        edit={() => pec.update('phone')}
        testIDs={{
          title: 'pec_offline_page_recap_phone_label',
          edit: 'pec_offline_page_recap_phone_button',
        }}
      >
        <Text style={styles.phone}>{form.benifitphoneNumberValue}</Text>
      </RecapCard>
      <RecapCard
        title={translate('pec_offline_info_page_first_step_subtitle')}
        edit={() => pec.update('identity')}
        testIDs={{
          title: 'pec_offline_info_page_first_step_subtitle',
          edit: 'pec_offline_info_page_first_step_button',
        }}
      >
        <RecapRows rows={identityRows(form)} />
      </RecapCard>
      <RecapCard
        title={translate('create_pec_service')}
        edit={() => pec.update('service')}
        testIDs={{ title: 'pec_offline_recap_services_title' }}
      >
        <RecapRows rows={serviceRows(form, pec.services)} />
      </RecapCard>
      <RecapCard
        title={translate('pec_offline_page_third_step_form_title')}
        edit={() => pec.update('documents')}
        testIDs={{
          title: 'pec_offline_page_third_step_form_title',
          edit: 'pec_offline_page_recap_files_edit',
        }}
      >
        <RecapFiles
          slots={pec.uploads.slots}
          testIDs={{
            motif: 'pec_offline_page_recap_files_motif',
            file: 'pec_offline_page_recap_files',
          }}
        />
      </RecapCard>
    </RecapPage>
  );
}

/**
 * Only the phone number needs a style here; the other cards leave their look to the shared recap
 * parts.
 */
const styles = StyleSheet.create({
  phone: { ...font.bold, fontSize: scale(17), color: color.forestGreen },
});
