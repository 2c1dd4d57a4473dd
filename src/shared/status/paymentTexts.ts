import type { TextKey } from '../../core/i18n/translate';
import { reimbursedMode } from '../../core/tables/folders';

/** How a claim was paid, in words. */
export const paymentTexts = {
  [reimbursedMode.payment]: 'repayment_processed_desc',
  [reimbursedMode.check]: 'repayment_processed_checkbook_desc',
} as const satisfies Partial<Record<string, TextKey>>;
