import type { Sum } from '../../i18n/money';
import type { pecStatus } from '../../tables/folders';
import { filled, flag, id, list, orElse, readable, record, spare, text } from '../shapes';
import { type CounterVisitType, motifs, pageOf } from './folders';
import type { Adherent, Beneficiary } from './member';

type StatusName = keyof typeof pecStatus;
type GroupName = Extract<StatusName, `${string}Mobile`>;

/** Where a prior approval stands. */
export type PecStatusCode = (typeof pecStatus)[Exclude<StatusName, GroupName>];

/** In progress, granted, cancelled, rejected. */
export type PecMobileStatus = (typeof pecStatus)[Exclude<GroupName, 'allMobile'>];

/** A prior approval as its list shows it. */
export type PecSummary = {
  numeroDeclaration: string;
  statut?: PecStatusCode | null;
  /** Label of the status. */
  etatLibelle?: string | null;
  /** Amounts in dirhams: granted, and asked for. */
  montantAccorde?: Sum;
  montantEnregiste?: Sum;
  /** "DD/MM/YYYY", like every date of these records. */
  dateSaisie?: string | null;
  libelleTypePrestataire?: string | null;
  medecin?: string | null;
  nomBeneficiaire?: string | null;
};

export const approvals = pageOf(
  record<PecSummary>({
    numeroDeclaration: text,
    ...readable(
      'statut',
      'etatLibelle',
      'dateSaisie',
      'libelleTypePrestataire',
      'medecin',
      'nomBeneficiaire',
    ),
  }),
);

/** A prior approval (`fetchData.getDetail`). */
export type PecDetail = {
  numeroDeclaration: string;
  etatPec: PecStatusCode;
  etatLibelle?: string | null;
  dateEtatPec?: string | null;
  dateDemande?: string | null;
  numeroBeneficiaire?: string | number | null;
  /** The patient. */
  malade: string;
  rang?: Beneficiary['type'];
  libelleTypePrestataire?: string | null;
  ville?: string | null;
  medecin?: string | null;
  pathologie?: string | null;
  /** Estimated and granted totals. */
  frais?: Sum;
  decompte?: Sum;
  /** Who asked for it: on the detail, and on the cancellation. */
  demandeur?: string | null;
  name?: string | null;
  telephone?: string | null;
  email?: string | null;
  /** The documents asked for may be sent from the app. */
  pecUpload?: boolean;
  /** The member may ask for help with this request. */
  claimable?: boolean;
  /** Lines of the quote. */
  detailDeclarations?: PecService[] | null;
  documents?: PecDocument[] | null;
  lastCorrespondence?: PecCorrespondence | null;
};

export type PecService = {
  nomPrestation?: string | null;
  fraisEngage?: Sum;
  decompte?: Sum;
};

export type PecDocument = {
  /** Kind of document: "Prescription Médicale", "CIN Assuré", "Devis" or another text. */
  libelle?: string | null;
  numeroDocument: string | number;
  nomDocument: string;
};

/** The insurer's last letter. */
export type PecCorrespondence = {
  counterVisitType?: CounterVisitType | null;
  /** Why it was rejected. */
  motif?: string | null;
  /** The documents asked for. */
  detailCorrespondance?: { motif: string }[] | null;
  /** The medical adviser who makes the counter-visit. */
  medecin?: string | null;
  adresseMedecin?: string | null;
  villeMedecin?: string | null;
  telephoneMedecin?: string | null;
};

const service = readable('nomPrestation');
const document = { numeroDocument: id, nomDocument: text, ...readable('libelle') };

/** Of the prior approval that was asked for by its number. */
export const approvalDetail = (number: string | number) =>
  record<PecDetail>({
    numeroDeclaration: orElse(text, String(number)),
    etatPec: text,
    malade: orElse(text, ''),
    ...readable(
      'etatLibelle',
      'dateEtatPec',
      'dateDemande',
      'rang',
      'libelleTypePrestataire',
      'ville',
      'medecin',
      'pathologie',
      'demandeur',
      'name',
      'telephone',
      'email',
    ),
    pecUpload: flag,
    claimable: flag,
    detailDeclarations: spare(list(record<PecService>(service))),
    documents: spare(list(record<PecDocument>(document))),
    lastCorrespondence: spare(
      record<PecCorrespondence>({
        ...readable(
          'counterVisitType',
          'motif',
          'medecin',
          'adresseMedecin',
          'villeMedecin',
          'telephoneMedecin',
        ),
        detailCorrespondance: motifs,
      }),
    ),
  });

/** "O": mandatory. */
type MandatoryFlag = 'O' | 'N';

/** What a request can be for, and the documents that it needs. */
export type FormPEC = {
  prestataires: { typePrestataire: string; codeTypePrestataire: string }[];
  documents: DocumentCategory[];
};

export type DocumentCategory = {
  libelle: string;
  code: string;
  obligatoire?: MandatoryFlag | null;
};

export const approvalForm = record<FormPEC>({
  prestataires: filled(
    list(
      record<FormPEC['prestataires'][number]>({ typePrestataire: text, codeTypePrestataire: text }),
    ),
  ),
  documents: orElse(
    list(record<DocumentCategory>({ libelle: text, code: text, ...readable('obligatoire') })),
    [],
  ),
});

/** The same for a person who is not logged in. */
export type OfflinePecForm = {
  services: { serviceType: string; serviceTypeCode: string }[];
  documents: OfflineDocumentCategory[];
};

export type OfflineDocumentCategory = {
  name: string;
  code: string;
  mandatory?: MandatoryFlag | null;
};

export const offlineForm = record<OfflinePecForm>({
  services: filled(
    list(record<OfflinePecForm['services'][number]>({ serviceType: text, serviceTypeCode: text })),
  ),
  documents: orElse(
    list(record<OfflineDocumentCategory>({ name: text, code: text, ...readable('mandatory') })),
    [],
  ),
});

export type CreatePecRequest = {
  categorie: Adherent['category'];
  numeroContrat: Adherent['contractNumber'];
  dateConsultation: string;
  telephone: string;
  numeroAdherent: Beneficiary['adherentNumber'];
  numeroBeneficiaire: string | number;
  medecin: string;
  typePrestataire: number;
  /** The documents were sent under it. */
  operationCode: string;
  montantEnregistre: number;
  email?: string;
};

export type CancelPecRequest = {
  motif: string;
  numeroDeclaration: PecDetail['numeroDeclaration'];
};

export type OfflinePecRequest = {
  adherentName: string;
  affiliateNumber: string | null;
  /** As typed. */
  amount: string;
  beneficiaryName: string;
  birthDate: string;
  consultationDate: string;
  documentIds: (string | number)[];
  employer: string;
  hrNumber: string | null;
  phone: string;
  /** Code of the chosen service. */
  serviceType: string | null;
};
