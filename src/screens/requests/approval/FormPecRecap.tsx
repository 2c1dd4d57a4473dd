/*
 * Builds the rows and file lists of the sheet in which the request is read over before it is sent.
 * The values come from the form as it stands, apart from the request date, which is taken from the
 * clock at each render and written without leading zeros: the fifth of March starts with 5-3. The
 * sheet keeps nothing itself; its send button calls createPec.
 */
import dayjs from 'dayjs';
import type { Ref } from 'react';
import { dirhams } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { DocumentSlot } from '../../../core/uploads/records';
import { nullableText } from '../../../ui/basics/nullableText';
import { sliceName } from '../../../ui/basics/shortNames';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { keyed } from '../../../ui/keyed';
import { FileNames } from '../kit/recap/FileNames';
import { RecapSheet } from '../kit/recap/RecapSheet';
import type { PecForm } from './pecRules';

type Props = {
  /** The screen opens it. */
  ref: Ref<BottomSheetHandle>;
  /**
   * Narrows the form's person to one that exists, so the caller must have checked for null before
   * rendering.
   */
  form: PecForm & { selectedBenifit: BenifitRecord };
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
  /** The kind of provider, by its name. */
  prestationType: string;
  /**
   * Slots without files are left out: with 2, 0 and 1 files in three slots, two lists appear. Keys
   * are made from the code before that filter, over the full list.
   */
  listDocuments: DocumentSlot[];
  createPec: () => void;
};

/** Everything that the request will carry, to be confirmed. */
export const FormPecRecap = ({ ref, form, listDocuments, ...props }: Props) => (
  <RecapSheet
    ref={ref}
    benifit={form.selectedBenifit}
    photo={props.avatar}
    info="create_pec_recap_sheet_info_text"
    rows={[
      [
        { label: translate('create_pec_service'), value: props.prestationType },
        {
          label: translate('create-amc-third-step-medcin-label'),
          value: sliceName(form.docterName, 14),
        },
      ],
      [
        {
          label: translate('pec_detail_demande_date_key'),
          value: dayjs().format('D-M-YYYY'),
          icon: 'calendar-month',
        },
        {
          label: translate('create-amc-third-step-consultation-date-label'),
          value: form.consultationDate,
          icon: 'calendar-month',
        },
      ],
      [
        { label: translate('pec_detail_mail'), value: nullableText(form.benifitEmail) },
        {
          label: translate('pec_detail_phone_key'),
          value: form.benifitPhoneNumber,
          icon: 'phone',
        },
      ],
      [
        {
          label: translate('pec_detail_amount'),
          value: dirhams(form.frais),
        },
      ],
    ]}
    send={props.createPec}
    testIDs={{ back: 'back_button', send: 'alert_confirm_button' }}
  >
    {keyed(listDocuments, ({ code }) => code)
      .filter(([, { files }]) => files.length > 0)
      .map(([key, { motif, files }]) => (
        <FileNames key={key} title={motif} files={files} />
      ))}
  </RecapSheet>
);
