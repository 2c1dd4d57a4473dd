/** A file on this phone, as the camera and the pickers give it. */
export type LocalFile = {
  uri: string;
  /** MIME type. */
  type: string;
  name: string;
};

/** Puts a file into a form that is to be sent. */
export type AppendFile = (form: FormData, field: string, file: LocalFile) => Promise<void>;
