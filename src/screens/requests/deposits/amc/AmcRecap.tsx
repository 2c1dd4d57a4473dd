/*
 * Shows the whole claim in a sheet before it is sent: the beneficiary, the details of the care and
 * the names of the files. It holds no state and sends nothing itself; the confirm button runs the
 * `depositAmc` that it was given, and closing only reports a tag.
 */
import type { Ref } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { translate } from '../../../../core/i18n/translate';
import type { UploadFileItem } from '../../../../core/uploads/records';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { FileNames } from '../../kit/recap/FileNames';
import { RecapSheet } from '../../kit/recap/RecapSheet';
import { careEntries } from '../kit/careEntries';
import type { CheckedForm } from '../kit/depositForm';
import { claimDeposit } from './claimDeposit';

/**
 * `ref` is passed on to RecapSheet, so the `open` that the documents' step calls is that of the
 * sheet.
 */
type Props = {
  /** The documents' step opens it. */
  ref: Ref<BottomSheetHandle>;
  form: CheckedForm;
  /** The member's photo, a base64 JPEG. */
  photo: string | null;
  files: UploadFileItem[];
  depositAmc: () => void;
};

/**
 * The root of the test ids in this sheet; changing it renames them all.
 */
const id = 'amc_deposit_recap';

/** Everything that the claim will carry, to be confirmed. */
export function AmcRecap({ ref, form, photo, files, depositAmc }: Props) {
  const { nature, fees, doctor, date } = careEntries(claimDeposit, form, id);
  return (
    <RecapSheet
      ref={ref}
      benifit={form.selectedBenifit}
      photo={photo}
      info="create-amc-third-recap-text-info"
      rows={[
        [nature, fees],
        [doctor, date],
      ]}
      close={() => fireTag(AnalyticsTags.amcDepotCancel)}
      send={depositAmc}
      testID={id}
      testIDs={{ back: `${id}_back_button`, send: `${id}_confirm_button` }}
    >
      <FileNames
        title={translate('create-amc-third-recap-docs-label', files.length)}
        files={files}
        testIDs={{
          title: `${id}_documents_label`,
          // The position keeps files with equal names apart: position 2 gives
          // "amc_deposit_recap_document_item_2".
          file: (position) => `${id}_document_item_${position}`,
        }}
      />
    </RecapSheet>
  );
}
