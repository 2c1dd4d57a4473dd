import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { DepositKind } from '../kit/DepositKind';
import { stepStyles } from '../kit/stepStyles';

/** The deposit of a quote. */
export const quoteDeposit: DepositKind = {
  id: 'devis_deposit',
  line: 'devis_deposit_form_title',
  titles: {
    benifit: 'devis_deposit_first_step_title',
    form: 'devis_deposit_second_step_title',
    documents: 'devis_deposit_third_step_title',
  },
  benifit: {
    instruction: 'devis_deposit_first_step_description',
    list: 'devis_deposit_first_step_benifits_list',
    info: 'devis_deposit_first_step_selected_benifits_info',
    sheetHeight: scale(400),
  },
  form: {
    days: 89,
    heading: {
      title: 'devis_deposit_second_step_form_title',
      description: 'devis_deposit_second_step_form_description',
    },
    nature: 'devis_deposit_second_step_form_type',
    natureSheet: 'devis_deposit_second_step_form_type_title',
    fees: 'devis_deposit_second_step_form_fees',
    greenBorder: true,
  },
  natures: [
    { code: 'OPTICAL', label: 'devis_deposit_optical' },
    { code: 'DENTAL', label: 'devis_deposit_dental' },
    { code: 'MEDICAL', label: 'devis_deposit_medical' },
  ],
  documents: {
    title: 'devis_deposit_third_step_document_title',
    titleStyle: stepStyles.smallCapitals,
    description: 'devis_deposit_third_step_document_description',
  },
  giveUp: {
    id: 'devis_deposit_confirm_cancel',
    title: 'devis_deposit_cancel_form_title',
    text: 'devis_deposit_cancel_form_description',
    button: 'devis_deposit_cancel_form_abandon',
  },
  success: {
    statement: 'devis_deposit_success_first_paragraph',
    delay: 'devis_deposit_second_paragraph',
    reference: 'devis_deposit_reference',
    tagStyles: {
      bold: { ...font.bold },
      largeBold: { ...font.bold, fontSize: scale(20) },
    },
    button: 'devis_deposit_success_button',
    ids: {
      statement: 'devis_deposit_success_first_paragraph',
      delay: 'devis_deposit_second_paragraph',
      reference: 'devis_deposit_success_reference',
      button: 'devis_deposit',
    },
  },
};
