/** A file on the device that is to be sent to a server. */
export interface UploadFile {
  uri: string;
  name: string;
  type: string;
}

/** What `FormData.append` takes for a file. */
export type ToFormPart = (file: UploadFile) => Promise<Blob>;
