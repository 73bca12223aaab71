import { toFormPart, type UploadFile } from '@/platform/upload';

const isFile = (value: unknown): value is UploadFile =>
  typeof value === 'object' && value !== null && 'uri' in value;

/** A multipart body with its parts in this order; absent values are left out. */
export async function buildParts(parts: [name: string, value: unknown][]): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (value === undefined || value === null) continue;
    form.append(name, isFile(value) ? await toFormPart(value) : String(value));
  }
  return form;
}
