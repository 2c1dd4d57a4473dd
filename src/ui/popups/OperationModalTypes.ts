/** The pop-ups of the upload and request screens; a screen keeps the id of the one that it shows. */
export const OperationModalTypes = {
  cancel: 'cancelModal',
  delete: 'deleteModal',
  inProgressDelete: 'inProgressDelete',
  sizeError: 'sizeError',
  typeError: 'typeError',
  submitedError: 'submitedError',
  fileUploadError: 'fileUploadError',
  fileDeleteError: 'fileDeleteError',
  ribRecap: 'ribRecap',
  confirmCanceling: 'confirmCanceling',
  confirmUpload: 'confirmUpload',
  confirmPhoneNumber: 'confirmPhoneNumber',
} as const;

export type OperationModalType = (typeof OperationModalTypes)[keyof typeof OperationModalTypes];
