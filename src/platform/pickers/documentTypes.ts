/** What the insurer takes, and what the member can look at again. */
export const documentTypes = ['image/*', 'application/pdf'];

/** Whether a picked file is one of them. A drawing may hold a script. */
export const isDocument = (type: string) => /^(image\/(?!svg).+|application\/pdf)$/.test(type);
