/**
 * Ids of the pop-ups of the upload and request screens. Only those that `UploadPopUp` names have
 * readers: the other pop-ups are shown without an id.
 */
export const OperationModalTypes = {
  cancel: 'cancelModal',
  delete: 'deleteModal',
  inProgressDelete: 'inProgressDelete',
  sizeError: 'sizeError',
  typeError: 'typeError',
  readError: 'readError',
  submitedError: 'submitedError',
  fileUploadError: 'fileUploadError',
  fileDeleteError: 'fileDeleteError',
  ribRecap: 'ribRecap',
  confirmCanceling: 'confirmCanceling',
  confirmUpload: 'confirmUpload',
  confirmPhoneNumber: 'confirmPhoneNumber',
} as const;

type Table = typeof OperationModalTypes;

export type OperationModalType<Key extends keyof Table> = Table[Key];
