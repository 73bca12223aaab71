import type { ToFormPart } from './types';

export type { UploadFile } from './types';

export const toFormPart: ToFormPart = async ({ uri, name, type }) => {
  const response = await fetch(uri);
  return new File([await response.blob()], name, { type });
};
