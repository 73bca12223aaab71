import { digestMd5 } from './md5';
import type { Files } from './types';

export const files: Files = {
  // A browser reads a picture from where it is.
  fetchPicture: async (url) => url,
  // Picked files live in the page's memory and leave with it.
  listCache: async () => [],
  async deleteFromCache() {},
  deleteCopy() {},
  getSize: async (uri) => (await (await fetch(uri)).blob()).size,
  async getMd5(uri) {
    const response = await fetch(uri);
    return digestMd5(new Uint8Array(await response.arrayBuffer()));
  },
};
