/*
 * Lists, opens, deposits and completes a member's claims, quotes and complementary claims. Every
 * request goes out through `asMember`, and answers that are used pass through `expecting` with the
 * shape of their record. Both list operations share `pageRequest`, which turns the filters of a
 * screen into the body of the request. The calls that send later documents or a correction return
 * the plain response, so a caller loads the folder again to see its new status.
 */
import { apiStringDateToDate, dateKeyToDateValue, type PeriodKey } from '../../tables/dates';
import { type FolderType, folderStatus } from '../../tables/folders';
import {
  type AmcDepositRequest,
  complementaryClaimDetail,
  type EditPayload,
} from '../records/complementaryClaims';
import {
  type CareNatureRequest,
  complementaryClaims,
  type DossierMissingDocsRequest,
  folders,
  type MobileStatusFilter,
} from '../records/folders';
import { type DevisDepositRequest, quoteDetail } from '../records/quotes';
import { orElse, record, text } from '../shapes';
import { healthUrl } from '../url';
import { asMember, expecting } from './calls';
import { memberNumber } from './operationCode';

/** What the quote form holds when it is sent. */
type DevisForm = {
  /**
   * These types are taken from the request, since the values pass into it unchanged.
   */
  numeroAdherent: DevisDepositRequest['adherentNumber'];
  categorie: DevisDepositRequest['category'];
  numeroContrat: DevisDepositRequest['contractNumber'];
  selectedBenifit: Pick<DevisDepositRequest, 'beneficiaryNumber'>;
  medecin: string;
  /**
   * The amount stays text, as in `1250.50`, and is sent that way.
   */
  frais: string;
};

/** One page of a list. A filter that lets everything through is left out, or null for the dates. */
function pageRequest(
  status: MobileStatusFilter,
  beneficiaryNumber: string | number,
  page: number,
  period: PeriodKey,
) {
  // `All` has no dates, and both ends then stay null in the body. For the beneficiary, only the
  // number 0 means everybody: it becomes undefined and so drops out of the JSON, while the text
  // `'0'` is sent.
  const { startDate, endDate } = dateKeyToDateValue(period);
  return {
    size: 5,
    page,
    filterStartDate: startDate && apiStringDateToDate(startDate),
    filterEndDate: endDate && apiStringDateToDate(endDate),
    numeroBeneficiaire: beneficiaryNumber === 0 ? undefined : beneficiaryNumber,
    statutMobile: status === folderStatus.allMobile ? undefined : status,
  };
}

/** Claims, quotes and complementary claims. */
export const folderOperations = {
  // The member's number is read from storage before the request is made. Prior approvals are ruled
  // out by the type.
  getFolder: async (
    type: Exclude<FolderType, 'PEC'>,
    status: MobileStatusFilter,
    beneficiaryNumber: string | number,
    page: number,
    period: PeriodKey,
  ) =>
    expecting(
      folders,
      asMember.post(healthUrl`zazidoriv/dossierMaladies/declarationsParType`, {
        numeroAdherent: await memberNumber(),
        type,
        ...pageRequest(status, beneficiaryNumber, page, period),
      }),
    ),

  sendDossierMissingDocs: (body: DossierMissingDocsRequest) =>
    asMember.post(healthUrl`zazidoriv/medical/file/missing/docs`, body),

  // Takes the same filters as `getFolder`, but sends neither a folder type nor the member's
  // number.
  amcList: (
    status: MobileStatusFilter,
    beneficiaryNumber: string | number,
    page: number,
    period: PeriodKey,
  ) =>
    expecting(
      complementaryClaims,
      asMember.post(
        healthUrl`zazidoriv/amc/list`,
        pageRequest(status, beneficiaryNumber, page, period),
      ),
    ),

  // The number is needed twice, in the address and for the shape that reads the answer.
  getAmcDetails: (declarationNumber: string | number) =>
    expecting(
      complementaryClaimDetail(declarationNumber),
      asMember.get(healthUrl`zazidoriv/amc/${declarationNumber}/detail`),
    ),

  /** Answers with the new claim's number, or with none: it has arrived all the same. */
  depositAmc: (body: AmcDepositRequest) =>
    expecting(
      orElse(record<{ reference: string }>({ reference: text }), { reference: '' }),
      asMember.post(healthUrl`zazidoriv/amc`, body),
    ),

  // Documents to add and ids to delete travel in separate fields; those that are to stay need no
  // mention.
  updateAmc: (body: EditPayload) => asMember.post(healthUrl`zazidoriv/amc/update`, body),

  // The body is the same for all three kinds of folder, only the address differs.
  sendAmcMissingDocs: (body: DossierMissingDocsRequest) =>
    asMember.post(healthUrl`zazidoriv/amc/missing-docs/update`, body),

  getDevisDetails: (declarationNumber: string | number) =>
    expecting(
      quoteDetail(declarationNumber),
      asMember.get(healthUrl`zazidoriv/devis/${declarationNumber}/details`),
    ),

  /** The same for a quote. */
  depositDevis: (
    form: DevisForm,
    nature: CareNatureRequest,
    consultationDate: string,
    documents: DevisDepositRequest['documents'],
  ) => {
    // Translates the names of the form into those of the request. Of the chosen beneficiary only
    // the number is sent.
    const request: DevisDepositRequest = {
      adherentNumber: form.numeroAdherent,
      category: form.categorie,
      contractNumber: form.numeroContrat,
      beneficiaryNumber: form.selectedBenifit.beneficiaryNumber,
      doctor: form.medecin,
      nature,
      consultationDate,
      fees: form.frais,
      documents,
    };
    // The answer is the bare reference as text, not a record around it as for `depositAmc`.
    return expecting(orElse(text, ''), asMember.post(healthUrl`zazidoriv/devis`, request));
  },

  sendDevisMissingDocs: (body: DossierMissingDocsRequest) =>
    asMember.post(healthUrl`zazidoriv/devis/missing/docs`, body),
};
