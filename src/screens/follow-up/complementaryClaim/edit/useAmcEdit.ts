import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import type { Changing } from '../../../../core/requests/useChange';
import type { Requests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import type {
  AmcDocument,
  AmcFileDetail,
  AmcSicknessFile,
} from '../../../../core/server/records/complementaryClaims';
import { UploadLimits } from '../../../../core/uploads/UploadLimits';
import { useUploads } from '../../../../core/uploads/useUploads';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import {
  amcUpdateFormValidator,
  canSave,
  editOf,
  hasChanged,
  payloadOf,
  type TypedField,
  unchanged,
  undone,
  withoutDocument,
} from './amcEdit';

type Phase =
  | 'reading'
  | 'editing'
  /** Reading again. The page shows what was sent: the claim has not been loaded since. */
  | 'saved'
  /** The claim is loaded anew, for another correction. */
  | 'returning';

type PopUp =
  | { kind: 'value'; field: TypedField; inputError: string | null }
  | { kind: 'document'; document: AmcDocument; fileName: string }
  | { kind: 'leaving' };

type Page = {
  /** Missing until it is loaded. */
  file?: AmcSicknessFile;
  requests: Requests;
  changing: Changing;
  reload: () => void;
  /** Leads to the documents: they keep the correction from being saved. */
  showDocuments: () => void;
};

/** Nobody asked for what is added: it all has one place, without a name. */
const added = [{ motif: '' }];
const limits = { total: UploadLimits.totalMaxSize };

/** The values make room for their pencils, and take it back. */
const slide = () =>
  LayoutAnimation.configureNext(
    LayoutAnimation.create(800, LayoutAnimation.Types.linear, LayoutAnimation.Properties.opacity),
  );

/** The correction of a complementary claim, for as long as the insurer allows it. */
export function useAmcEdit({ file, requests, ...page }: Page) {
  const uploads = useUploads({ protocol: 'documentIds', limits }, added);
  const [phase, setPhase] = useState<Phase>('reading');
  const [edit, setEdit] = useState(unchanged);
  const [popUp, setPopUp] = useState<PopUp | null>(null);
  const [showSucessToast, setShowSucessToast] = useState(false);
  const benifitsSheet = useRef<BottomSheetHandle>(null);

  const isSavable = file !== undefined && canSave(file, edit, uploads);
  const closePopUp = () => setPopUp(null);

  function updateAmc() {
    if (!file || !isSavable) return;
    requests.send(
      'correction',
      page.changing(() => {
        fireTag(AnalyticsTags.amcConfirmEditFolder);
        return fetchData.updateAmc(payloadOf(file, edit, uploads.fileIds));
      }),
      () => {
        setPhase('saved');
        setShowSucessToast(true);
      },
    );
  }

  function onResetEdit() {
    slide();
    closePopUp();
    setEdit(undone);
    uploads.start(added);
    setPhase('reading');
  }

  return {
    edit,
    uploads,
    isEditing: phase === 'editing',
    canSave: isSavable,
    popUp,
    closePopUp,
    benifitsSheet,
    showSucessToast,
    hideToast: () => setShowSucessToast(false),

    /** The claim has been loaded: what was changed before is over, unless the member is still at it. */
    start({ sicknessFile, amcEdit }: AmcFileDetail) {
      if (phase === 'editing' && amcEdit) return setEdit(editOf(sicknessFile, edit));
      closePopUp();
      setEdit(editOf(sicknessFile));
      uploads.start(added);
      setPhase(phase === 'returning' && amcEdit ? 'editing' : 'reading');
    },

    onEditTap() {
      fireTag(AnalyticsTags.amcEditFolder);
      setShowSucessToast(false);
      if (phase === 'reading') {
        slide();
        setPhase('editing');
      } else {
        setPhase('returning');
        page.reload();
      }
    },

    /** The arrow that ends the correction was pressed. */
    onLeaveTap() {
      if (file && hasChanged(file, edit, uploads)) setPopUp({ kind: 'leaving' });
      else onResetEdit();
    },

    onResetEdit,
    updateAmc,

    /** "Sauvegarder" on the way out. What can't be saved yet is not lost for that. */
    saveAndLeave() {
      closePopUp();
      if (!isSavable) return page.showDocuments();
      fireTag(AnalyticsTags.amcSaveEditFolder);
      updateAmc();
    },

    openBenifitsList: () => benifitsSheet.current?.open(),

    /** Without one: back to whom the claim was loaded with. */
    selectBenifit: (beneficiary?: BenifitRecord) => setEdit({ ...edit, beneficiary }),

    showUpdateFormInput: (field: TypedField) =>
      setPopUp({ kind: 'value', field, inputError: null }),

    onChange: (field: TypedField, text: string) => setEdit({ ...edit, [field]: text }),

    saveUpdate(field: TypedField) {
      const inputError = amcUpdateFormValidator(field, edit);
      setPopUp(inputError === null ? null : { kind: 'value', field, inputError });
    },

    /** Back to what was loaded, whatever was kept since. */
    resetUpdate(field: TypedField) {
      setEdit({ ...edit, [field]: undefined });
      closePopUp();
    },

    askToDelete: (document: AmcDocument, fileName: string) =>
      setPopUp({ kind: 'document', document, fileName }),

    deleteFile(document: AmcDocument) {
      setEdit(withoutDocument(edit, document));
      closePopUp();
    },
  };
}

export type Correction = ReturnType<typeof useAmcEdit>;
