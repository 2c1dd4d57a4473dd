/*
 * Fits the shared page for missing documents to prior approvals. The rules tell useMissingDocs how
 * to load the folder and when to ask before leaving; the component adds the card, the texts and
 * the survey that goes with the success page.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { pop } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import { folderType } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useSurvey } from '../../../shared/survey/useSurvey';
import { MissingDocsPage } from './MissingDocsPage';
import { PecInfoCard } from './PecInfoCard';
import { askedFor, type MissingDocsProps, type MissingDocsRules } from './useMissingDocs';

const rules: MissingDocsRules = {
  // A throw in here, from the request or from askedFor, leaves the folder unset, so the page shows
  // no card and no send button.
  async getDetail(number) {
    const { data } = await fetchData.getDetail(number, folderType.pec);
    return {
      documents: askedFor(data.lastCorrespondence?.detailCorrespondance),
      folder: {
        doctorName: data.medecin,
        doctorSpecialite: data.libelleTypePrestataire,
        benificiaire: data.malade,
        reference: data.numeroDeclaration,
        dateDemande: data.dateDemande,
      },
    };
  },
  // Goes by hasFiles, where claims go by the ids of files.
  holdsBack: ({ hasFiles }) => hasFiles,
  sendTag: AnalyticsTags.sendMissingDoc,
};

/** The documents that a prior approval lacks. */
export function PecMissingDocsScreen(props: MissingDocsProps) {
  // The pop is handed to the survey instead of being called by the button, so finish decides when
  // the screen closes.
  const { finish, survey } = useSurvey(satisfaction.uploadMissingDocsPec, () =>
    pop(props.componentId),
  );
  return (
    <MissingDocsPage
      {...props}
      rules={rules}
      Card={PecInfoCard}
      isMissingDoc
      giveUpText="registration_confirm_datepicker"
      submitButton={finish}
      survey={survey}
    />
  );
}
