import { toFormPart } from '@/platform/upload';

import { flatten, isFile } from './forms';

/** A phone's own FormData doesn't say what it holds. */
const withFiles = new WeakSet<FormData>();
export const hasFile = (form: FormData) => withFiles.has(form);

/** A multipart body with its parts in this order; absent values are left out. */
export async function buildParts(parts: [name: string, value: unknown][], form = new FormData()) {
  for (const [name, value] of parts) {
    if (value === undefined || value === null) continue;
    if (isFile(value)) {
      form.append(name, value instanceof Blob ? value : await toFormPart(value));
      withFiles.add(form);
    } else form.append(name, String(value));
  }
  return form;
}

/** Adds a nested record to a form, or any value under `key`; absent values go as empty texts. */
export function buildFormData(form: FormData, value: unknown, key?: string) {
  const fields = flatten(key ? { [key]: value } : Object(value));
  return buildParts(
    fields.map(([name, field]) => [name, field ?? '']),
    form,
  );
}

export const objectToFormData = (record: object) => buildFormData(new FormData(), record);
