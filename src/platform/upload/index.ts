import type { ToFormPart } from './types';

export type { UploadFile } from './types';

// A phone's own FormData reads the file from its address when the request goes out.
export const toFormPart: ToFormPart = async ({ uri, name, type }) =>
  ({ uri, name, type }) as unknown as Blob;
