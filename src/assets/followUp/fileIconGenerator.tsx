import type { ReactElement } from 'react';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { FileIcon } from '../icons/FileIcon';
import { PdfIcon } from './PdfIcon';
import { PictureIcon } from './PictureIcon';

/** The kinds of file that documents come as, and their endings. */
const fileExtentions = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  png: 'image/png',
  smallPdf: 'pdf',
  smallJpg: 'jpg',
  smallPng: 'png',
} as const;

/** The drawing of a document by its ending, as it is written. */
export function fileIconGenerator(extension: string): ReactElement {
  switch (extension) {
    case fileExtentions.smallPdf:
      return <PdfIcon width={scale(16)} height={scale(17.6)} />;
    case fileExtentions.smallJpg:
      return <PictureIcon width={scale(16)} height={scale(17.6)} color={color.buttercup} />;
    case fileExtentions.smallPng:
      return <PictureIcon width={scale(20)} height={scale(20)} color={color.danube} />;
    default:
      return <FileIcon width={scale(24)} height={scale(24)} />;
  }
}
