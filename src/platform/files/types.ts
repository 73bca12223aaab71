export interface Files {
  /** Files that the system may delete at any time, each with its folder: "ImagePicker/a.jpg". */
  listCache(): Promise<string[]>;
  deleteFromCache(name: string): Promise<void>;
  /** The digest of a file's content, in hexadecimal. */
  getMd5(uri: string): Promise<string>;
}
