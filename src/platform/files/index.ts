import { Directory, File, Paths } from 'expo-file-system';

import type { Files } from './types';

const listFiles = (folder: Directory, prefix = ''): string[] =>
  folder
    .list()
    .flatMap((entry) =>
      entry instanceof File ? prefix + entry.name : listFiles(entry, `${prefix}${entry.name}/`),
    );

export const files: Files = {
  async fetchPicture(url) {
    const copy = new File(Paths.cache, `picture-${Date.now()}.jpg`);
    // Some hosts of pictures answer browsers only.
    const headers = { 'User-Agent': 'Mozilla/5.0 (Mobile; rv:120.0) Gecko/120.0 Firefox/120.0' };
    return (await File.downloadFileAsync(url, copy, { headers })).uri;
  },
  listCache: async () => listFiles(Paths.cache),
  deleteFromCache: async (name) => new File(Paths.cache, name).delete(),
  deleteCopy(uri) {
    try {
      if (uri.startsWith(Paths.cache.uri) || uri.includes('/tmp/')) new File(uri).delete();
    } catch {
      // The system was faster.
    }
  },
  getSize: async (uri) => new File(uri).size,
  async getMd5(uri) {
    const { md5 } = new File(uri).info({ md5: true });
    if (!md5) throw new Error('The file cannot be read');
    return md5;
  },
};
