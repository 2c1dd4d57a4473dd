/*
 * Builds the server calls for prior approvals: list, detail, form, creation, cancellation and late
 * documents through `asMember`, and the offline form and request through `asVisitor`. Each entry
 * makes its address with `healthUrl`; where the answer is to be read, `expecting` joins the call
 * to the shape that describes it. Creation and late documents first turn a journey id into a code
 * with `operationCode`, and post nothing if that fails.
 */
import { storedMember } from '../../session/memberRecord';
import { apiStringDateToDate, dateKeyToDateValue, type PeriodKey } from '../../tables/dates';
import { type FolderType, folderStatus, folderType } from '../../tables/folders';
import { ApiError } from '../http';
import { claimDetail, type DossierMaladieDetail } from '../records/claims';
import {
  approvalDetail,
  approvalForm,
  approvals,
  type CancelPecRequest,
  type CreatePecRequest,
  type OfflinePecRequest,
  offlineForm,
  type PecDetail,
  type PecMobileStatus,
} from '../records/pec';
import { oneOf, orElse, record, type Shape, text } from '../shapes';
import { healthUrl, query } from '../url';
import { asMember, asVisitor, expecting } from './calls';
import { operationCode } from './operationCode';

/** What a screen knows of a request. Its `operationCode` is the bare journey id. */
type PecRequest = Omit<CreatePecRequest, 'categorie' | 'numeroContrat'>;

/** Prior approvals. */
export const pecOperations = {
  getPec(
    beneficiaryNumber: string | number,
    status: PecMobileStatus | typeof folderStatus.allMobile,
    period: PeriodKey,
    page: number,
  ) {
    // `dateSaisieFin` goes along only when there is a start date: a period without one sends
    // neither bound.
    const { startDate, endDate } = dateKeyToDateValue(period);
    // A criterion that doesn't narrow the list is left out, since spreading `false` or an empty
    // date adds no key. Beneficiary 0 sets no filter, and is compared as a number. With 0,
    // `allMobile` and no start date, the query holds just `page` and `size`.
    const filter = {
      page,
      size: 1000,
      ...(status !== folderStatus.allMobile && { statutMobile: status }),
      ...(beneficiaryNumber !== 0 && { numeroBeneficiaire: beneficiaryNumber }),
      ...(startDate && {
        dateSaisieDebut: apiStringDateToDate(startDate),
        dateSaisieFin: apiStringDateToDate(endDate),
      }),
    };
    return expecting(approvals, asMember.get(healthUrl`zazidoriv/pec/list` + query(filter)));
  },

  /** A prior approval for the type "PEC", else a claim file. */
  getDetail<Type extends FolderType | undefined = undefined>(
    declarationNumber: string | number,
    type?: Type,
  ) {
    const isApproval = type === folderType.pec;
    const address = isApproval
      ? healthUrl`zazidoriv/pec/${declarationNumber}/detail`
      : healthUrl`zazidoriv/dossierMaladies/${declarationNumber}/detail`;
    type Detail = Type extends typeof folderType.pec ? PecDetail : DossierMaladieDetail;
    // The compiler can't link the choice made at run time to `Type`, so the cast does it. The
    // condition in `Detail` and the one in `isApproval` must go on naming the same folder type.
    const detail = (isApproval ? approvalDetail : claimDetail)(declarationNumber) as Shape<Detail>;
    return expecting(detail, asMember.get(address));
  },

  getFormPec: () => expecting(approvalForm, asMember.get(healthUrl`zazidoriv/pec/formPEC`)),

  // `email` is taken out of the request so that an empty or null one is not sent at all.
  async createPEC({ email, ...request }: PecRequest) {
    const code = await operationCode(request.operationCode);
    const member = await storedMember();
    if (!member) throw new ApiError('No member is logged in');
    // Order matters: `operationCode` comes after `...request`, which still holds the bare journey
    // id and would otherwise overwrite the code.
    const data: CreatePecRequest = {
      categorie: member.adherent.category,
      numeroContrat: member.adherent.contractNumber,
      ...request,
      operationCode: code,
      ...(email && { email }),
    };
    // The post has been answered by the time this is read, so a missing `pecId` gives the fallback
    // record instead of an error that would look like a failed creation.
    return expecting(
      orElse(record<{ pecId: string }>({ pecId: text }), { pecId: '' }),
      asMember.post(healthUrl`zazidoriv/pec/creerPEC`, data),
    );
  },

  cancelPec: (body: CancelPecRequest) => asMember.post(healthUrl`zazidoriv/pec/annulerPec`, body),

  /** The documents that were uploaded in this journey answer what a folder was asked for. */
  submitMissingDocs: async (numeroDeclaration: string | number, operationId: string) =>
    asMember.post(healthUrl`zazidoriv/pec/submitCI`, {
      numeroDeclaration,
      operationCode: await operationCode(operationId),
    }),

  getOfflineFormPec: () =>
    expecting(offlineForm, asVisitor.post(healthUrl`zazidoriv/pec/offline/form`)),

  createOfflinePec: (body: OfflinePecRequest) =>
    expecting(
      orElse(record<{ offlineIdentifier: string }>({ offlineIdentifier: text }), {
        offlineIdentifier: '',
      }),
      asVisitor.post(healthUrl`zazidoriv/pec/offline`, body),
    ),

  /** Whether somebody logs in with this phone number. */
  accountExist: (phone: string) =>
    expecting(
      oneOf(true, false, null, ''),
      asMember.get(healthUrl`zazidoriv/pec/offline/account` + query({ phone })),
    ),
};
