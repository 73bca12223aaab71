import { toFormPart } from '@/platform/upload';

import { flatten, isFile } from './forms';

/** A phone's own FormData doesn't say what it holds. */
const withFiles = new WeakSet<FormData>();
export const hasFile = (form: FormData) => withFiles.has(form);

/** A multipart body with its parts in this order; absent values are left out. */
export async function buildParts(parts: [name: string, value: unknown][]): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (value === undefined || value === null) continue;
    if (isFile(value)) {
      form.append(name, value instanceof Blob ? value : await toFormPart(value));
      withFiles.add(form);
    } else form.append(name, String(value));
  }
  return form;
}

/** A nested record as a multipart body; absent values are sent as empty texts. */
export const objectToFormData = (record: object) =>
  buildParts(flatten(record).map(([name, value]) => [name, value ?? '']));
