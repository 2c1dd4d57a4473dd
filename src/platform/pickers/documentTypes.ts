/** What the insurer takes, and what the member can look at again. */
export const documentTypes = ['image/*', 'application/pdf'];

/** Whether a picked file is one of them. A drawing may hold a script. */
export const isDocument = (type: string) => /^(image\/(?!svg).+|application\/pdf)$/.test(type);

/**
 * Whether a picture is sent as a JPEG: members are told that the insurer takes JPG and PNG. Of the
 * pages of a TIFF only the first would be left.
 */
export const becomesJpeg = (type: string) => /^image\/(?!jpe?g|png|tiff|svg)/.test(type);

/** What a picture is called that has become a JPEG. */
export const jpegName = (name: string) =>
  /\.jpe?g$/i.test(name) ? name : `${name.replace(/\.\w+$/, '')}.jpg`;
