/*
 * Stacks the status card of a claim and, below it, up to two further cards that depend on the
 * status. Both conditions are plain functions of the loaded detail, so the view keeps no state.
 */
import type { DossierMaladieDetail } from '../../../core/server/records/claims';
import { folderStatus } from '../../../core/tables/folders';
import { isOfficeVisit } from '../kit/rules/statusRules';
import { DetailPrestation } from './DetailPrestation';
import { DetailTopCard, type DetailTopCardProps } from './DetailTopCard';
import { DoctorCard } from './DoctorCard';

/** Where the claim stands, and what follows from that. */
export function StatusView(props: DetailTopCardProps) {
  const { detail } = props;
  return (
    <>
      <DetailTopCard {...props} />
      {hasToVisit(detail) && <DoctorCard adviser={detail.lastCorrespondence} />}
      {hasServices(detail) && <DetailPrestation detail={detail} />}
    </>
  );
}

/**
 * Services are shown from the moment reimbursement is under way, not only once it is done.
 */
const hasServices = ({ dossierMaladie: { statutCode } }: DossierMaladieDetail) =>
  statutCode === folderStatus.reimbursed || statutCode === folderStatus.beingReimbursed;

/**
 * Both must hold: the mobile status is the in-progress one, and the code with the visit type means
 * a visit at an office.
 */
const hasToVisit = ({ dossierMaladie, counterVisitType }: DossierMaladieDetail) =>
  dossierMaladie.statutMobile === folderStatus.inProgressMobile &&
  isOfficeVisit(dossierMaladie.statutCode, counterVisitType);
