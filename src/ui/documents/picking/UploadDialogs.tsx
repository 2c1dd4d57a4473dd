/*
 * Puts the source sheet and the pop-ups side by side on the same `uploads`, so that a screen
 * mounts both at once.
 */
import type { Uploads } from '../../../core/uploads/useUploads';
import { FileSourceSheet, type FileSourceSheetProps } from './FileSourceSheet';
import { UploadPopUps, type UploadPopUpsProps } from './UploadPopUps';

/**
 * Each part asks for its own slice of `uploads`; here both are replaced by the whole. Props that
 * are not named in the destructuring go to the sheet, so a new one for the pop-ups has to be named
 * there.
 */
type Props = Omit<FileSourceSheetProps & UploadPopUpsProps, 'uploads'> & { uploads: Uploads };

/** All that a screen with documents needs beside its cards. */
export const UploadDialogs = ({ uploads, retries, sizeTexts, popUpLabels, ...sheet }: Props) => (
  <>
    <FileSourceSheet {...sheet} uploads={uploads} />
    <UploadPopUps
      uploads={uploads}
      retries={retries}
      sizeTexts={sizeTexts}
      popUpLabels={popUpLabels}
    />
  </>
);
