import type { OfflinePecRequest } from '../../../core/server/records/pec';
import { formatDashDateToApiDate } from '../../../core/tables/dates';

/** Whom the care is for, seen from the member. */
export type BenifitType = 'myself' | 'conjoint' | 'child';

/** Null is a field that was never filled; one that was cleared holds an empty text. */
export type OfflineForm = {
  benifitphoneNumberValue: string | null;
  acceptedLegalNotice: boolean;

  /** The number is that of the affiliation; else the employer's own for its staff. */
  isAffiliationSelected: boolean;
  /** Optional. */
  affiliationOrMatriculeValue: string | null;
  companyValue: string | null;
  /** The member. */
  benifitNameValue: string | null;
  /** "DD-MM-YYYY", like the other date. */
  birthDateValue: string | null;

  benifitType: BenifitType | null;
  /** The spouse or the child. */
  childName: string | null;
  /** Code of the service. */
  prestationType: string | null;
  consultationDate: string | null;
  /** Dirhams. */
  engagedFees: string | null;
};

export const emptyForm: OfflineForm = {
  benifitphoneNumberValue: null,
  acceptedLegalNotice: false,
  isAffiliationSelected: false,
  affiliationOrMatriculeValue: null,
  companyValue: null,
  benifitNameValue: null,
  birthDateValue: null,
  benifitType: null,
  childName: null,
  prestationType: null,
  consultationDate: null,
  engagedFees: null,
};

/** The name of whoever gets the care. */
export const patientOf = ({ benifitType, benifitNameValue, childName }: OfflineForm) =>
  (benifitType === 'myself' ? benifitNameValue : childName) ?? '';

/** The request for checked fields, and for the documents that were uploaded. */
export function requestOf(
  form: OfflineForm,
  documentIds: OfflinePecRequest['documentIds'],
): OfflinePecRequest {
  const number = form.affiliationOrMatriculeValue || null;
  return {
    adherentName: form.benifitNameValue ?? '',
    affiliateNumber: form.isAffiliationSelected ? number : null,
    amount: form.engagedFees ?? '',
    beneficiaryName: patientOf(form),
    birthDate: formatDashDateToApiDate(form.birthDateValue ?? ''),
    consultationDate: formatDashDateToApiDate(form.consultationDate ?? ''),
    documentIds,
    employer: form.companyValue ?? '',
    hrNumber: form.isAffiliationSelected ? null : number,
    phone: form.benifitphoneNumberValue ?? '',
    serviceType: form.prestationType,
  };
}
