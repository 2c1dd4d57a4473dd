/*
 * Lays out the first view of a prior approval as a column of cards and buttons, each drawn only
 * when the loaded request calls for it. The status card comes first and takes all the props that
 * are not named in the signature. Below it the request shows either the doctor to visit or the
 * benefit, never both. The estimate, the cancel button and the help button then depend on separate
 * fields of the same record.
 */
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import * as pecStatusHelpers from '../../../shared/status/pecStatusHelpers';
import { bordersTypes } from '../../../ui/basics/bordersTypes';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';
import { DocumentHelpButton } from '../kit/page/DocumentHelpButton';
import type { KnownPatient } from '../kit/page/useFolder';
import { BenefitDetail } from './BenefitDetail';
import { DoctorDetail } from './DoctorDetail';
import { hasToVisit } from './pecRules';
import { QuoteEstimate } from './QuoteEstimate';
import { StatusView, type StatusViewProps } from './StatusView';

/**
 * Builds on the props of StatusView, so that the rest object `status` can be spread into it whole.
 */
type Props = StatusViewProps & {
  patient: KnownPatient;
  /**
   * Goes only to the help button.
   */
  componentId: string;
  navigateToCancelPec: () => void;
};

/** Where the request stands, what it is for, and what the member can do about it. */
export const BenefitView = ({ patient, componentId, navigateToCancelPec, ...status }: Props) => {
  // `data` stays inside `status` as well, since StatusView needs it too.
  const { data } = status;
  return (
    <>
      <StatusView {...status} />
      {hasToVisit(data) ? (
        <DoctorDetail data={data} />
      ) : (
        <BenefitDetail data={data} patient={patient} />
      )}
      {data.detailDeclarations && <QuoteEstimate data={data} />}
      {pecStatusHelpers.isCancellable(data.etatPec) && (
        <CancelPecButton onPress={navigateToCancelPec} />
      )}
      {data.claimable && (
        <DocumentHelpButton folderNumber={data.numeroDeclaration} componentId={componentId} />
      )}
    </>
  );
};

const CancelPecButton = ({ onPress }: { onPress: () => void }) => (
  <LHStyledButton
    title={translate('cancelPecButton')}
    titleColor={color.carnation}
    backgroundColor={color.fairPink}
    borderColor={color.carnation}
    borderType={bordersTypes.dashed}
    height={scale(48)}
    onPress={onPress}
  />
);
