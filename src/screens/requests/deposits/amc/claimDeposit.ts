import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { DepositKind } from '../kit/DepositKind';

/** The deposit of a complementary claim. */
export const claimDeposit: DepositKind = {
  id: 'amc_deposit',
  line: 'create-amc-first-step-subtitle',
  titles: {
    benifit: 'create-amc-first-step-title',
    form: 'create-amc-second-step-title',
    documents: 'create-amc-third-step-title',
  },
  benifit: {
    instruction: 'create-amc-first-step-todo',
    list: 'create_pec_benifits_list',
    info: 'create-amc-first-step-selected-benifit-text-info',
    sheetHeight: scale(370),
  },
  form: {
    days: 179,
    info: 'create-amc-second-step-text-info',
    nature: 'create-amc-second-step-type-input-label',
    natureSheet: 'create-amc-second-step-type-input-title',
    fees: 'create-amc-second-step-frais',
    placeholders: {
      nature: 'create-amc-form-nature-amc-placeholder',
      doctor: 'create-amc-form-medcin-input-placeholder',
      fees: 'create-amc-form-frais-placeholder',
    },
  },
  natures: [
    { code: 'OPTICAL', label: 'add-amc-docs-info-first-tab' },
    { code: 'DENTAL', label: 'add-amc-docs-info-second-tab' },
    { code: 'MEDICAL', label: 'add-amc-docs-info-third-tab' },
  ],
  documents: {
    title: 'create-amc-third-step-files-title',
    titleStyle: { textTransform: 'uppercase' },
    description: 'create-amc-third-step-files-description',
  },
  giveUp: {
    id: 'amc_deposit_pop_cancel_pop_up',
    title: 'create_amc_cancel_pop_up_title',
    text: 'create_amc_cancel_pop_up_text',
    button: 'cancel',
  },
  success: {
    statement: 'create-amc-success-first-paragraph',
    delay: 'create-amc-success-second-paragraph',
    reference: 'create-amc-success-reference',
    tagStyles: {
      green: { color: color.forestGreen },
      bold: { ...font.bold, fontSize: scale(20) },
    },
    button: 'ok',
    ids: {
      statement: 'amc_deposit_success_first_paragraph',
      delay: 'amc_deposit_success_second_paragraph',
      reference: 'amc_deposit_success_reference',
      button: 'amc_deposit_success',
    },
  },
};
