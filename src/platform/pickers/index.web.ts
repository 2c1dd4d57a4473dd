/*
 * Picks files with the browser's own file dialog and makes large pictures smaller on a canvas.
 * `pickFiles` handles the chosen files one after the other and gives each an object URL, which
 * holds its content until `removeCopies` revokes it. `pickAvatar` draws its picture in any case
 * and returns a data URL, which needs no such removal.
 */
import { becomesJpeg, documentTypes, jpegName } from './documentTypes';
import { largestAvatar, largestPhoto, largestScan } from './largestPhoto';
import type { FileSource, PickAvatar, PickedFile, PickFiles } from './types';

function openFileDialog(source: FileSource, allowsSeveral: boolean): Promise<File[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = source === 'documents' ? documentTypes.join() : 'image/*';
  input.multiple = allowsSeveral && source !== 'camera';
  // A phone's browser opens its camera in place of the dialog.
  if (source === 'camera') input.capture = 'environment';
  // Closing the dialog without a choice resolves with an empty list, so callers need no case of
  // their own for it.
  return new Promise((resolve) => {
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });
}

/**
 * The tighter side decides, and the 1 keeps small pictures from growing. A photo of 4000 × 3000
 * within 1080 × 1400 gives min(1, 0.27, 0.47) = 0.27, and so 1080 × 810.
 */
const scaleFor = (picture: ImageBitmap, { maxWidth, maxHeight }: typeof largestPhoto) =>
  Math.min(1, maxWidth / picture.width, maxHeight / picture.height);

/** Fills the canvas. A JPEG would show in black what lets the ground through. */
function draw(
  picture: ImageBitmap,
  drawing: CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D,
  type: string,
) {
  const { width, height } = drawing.canvas;
  drawing.fillStyle = 'white';
  if (type === 'image/jpeg') drawing.fillRect(0, 0, width, height);
  drawing.drawImage(picture, 0, 0, width, height);
}

/** As it is when it can be sent like that, or is no picture that this browser knows. */
async function shrink(photo: File, largest: typeof largestPhoto): Promise<Blob> {
  const picture = await createImageBitmap(photo).catch(() => null);
  if (!picture) return photo;
  const scale = scaleFor(picture, largest);
  const type = becomesJpeg(photo.type) ? 'image/jpeg' : photo.type;
  // Encoding a JPEG again would cost quality and gain nothing when neither its size nor its type
  // has to change.
  if (scale === 1 && type === photo.type) return photo;
  const canvas = new OffscreenCanvas(picture.width * scale, picture.height * scale);
  draw(picture, canvas.getContext('2d')!, type);
  return canvas.convertToBlob({ type, quality: 0.8 });
}

export const pickFiles: PickFiles = async (source, allowsSeveral, signal) => {
  const chosen = await openFileDialog(source, allowsSeveral);
  const largest = source === 'documents' ? largestScan : largestPhoto;
  const files: PickedFile[] = [];
  for (const file of chosen) {
    if (signal.aborted) break;
    // PDF, JPEG and PNG documents skip `shrink` altogether, whatever their size. `largestScan`
    // therefore only bounds pictures that have to become a JPEG.
    const staysAsItIs = source === 'documents' && !becomesJpeg(file.type);
    const content = staysAsItIs ? file : await shrink(file, largest);
    // The type shows whether the content was converted: `scan.webp` becomes `scan.jpg` only if the
    // browser could read it, and otherwise keeps both its name and its type.
    const name = content.type === file.type ? file.name : jpegName(file.name);
    // The name travels behind the `#`, encoded so that its own characters can't break the URL.
    // `removeCopies` cuts that part off before it revokes the URL.
    files.push({
      uri: `${URL.createObjectURL(content)}#${encodeURIComponent(name)}`,
      type: content.type,
      size: content.size,
      name: source === 'gallery' ? undefined : name,
    });
  }
  return files;
};

export const pickAvatar: PickAvatar = async (source) => {
  const [photo] = await openFileDialog(source, false);
  if (!photo) return null;
  const picture = await createImageBitmap(photo);
  const scale = scaleFor(picture, largestAvatar);
  const canvas = document.createElement('canvas');
  canvas.width = picture.width * scale;
  canvas.height = picture.height * scale;
  draw(picture, canvas.getContext('2d')!, 'image/jpeg');
  const uri = canvas.toDataURL('image/jpeg', 0.8);
  // A data URL has its base64 text after the first comma.
  return { uri, base64: uri.slice(uri.indexOf(',') + 1), name: photo.name };
};
