export interface Files {
  /** Files that the system may delete at any time, each with its folder: "ImagePicker/a.jpg". */
  listCache(): Promise<string[]>;
  deleteFromCache(name: string): Promise<void>;
  /** A copy that the app made of a picture, once it has served. Never the member's own file. */
  deleteCopy(uri: string): void;
  /** An address on this device for a picture of the web. */
  fetchPicture(url: string): Promise<string>;
  /** In bytes. */
  getSize(uri: string): Promise<number>;
  /** The digest of a file's content, in hexadecimal. */
  getMd5(uri: string): Promise<string>;
}
