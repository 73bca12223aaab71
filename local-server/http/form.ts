export type FormValue = string | UploadedFile | FormRecord | FormValue[];
export interface FormRecord {
  [name: string]: FormValue;
}
export interface UploadedFile {
  fileName: string;
  mimeType: string;
  data: Buffer;
}

/** Nests fields by their bracket names: `me[hobbies][0]=12` becomes `{ me: { hobbies: ['12'] } }`. */
export function nestFields(fields: Iterable<readonly [string, string | UploadedFile]>): FormRecord {
  const root = emptyRecord();
  for (const [name, value] of fields) {
    const path = name.split('[').map((part) => part.replace(/\]$/, ''));
    let record = root;
    for (const part of path.slice(0, -1)) {
      const next = record[part];
      record = record[part] = isFormRecord(next) ? next : emptyRecord();
    }
    const last = path[path.length - 1] || String(Object.keys(record).length);
    record[last] = value;
  }
  return listsFrom(root) as FormRecord;
}

export function isUpload(value: unknown): value is UploadedFile {
  return typeof value === 'object' && value !== null && 'data' in value && 'mimeType' in value;
}

/** Forms say yes in two ways, and JSON in two more. */
export const isYes = (value: unknown) => ['true', '1'].includes(String(value));

/** Fields come from outside, so that a name such as `__proto__` must stay a plain key. */
const emptyRecord = (): FormRecord => Object.create(null) as FormRecord;

function isFormRecord(value: FormValue | undefined): value is FormRecord {
  return typeof value === 'object' && !Array.isArray(value) && !isUpload(value);
}

function listsFrom(value: FormValue): FormValue {
  if (!isFormRecord(value)) return value;
  const keys = Object.keys(value);
  for (const key of keys) value[key] = listsFrom(value[key]);
  const isList = keys.length > 0 && keys.every((key, index) => key === String(index));
  return isList ? keys.map((key) => value[key]) : value;
}
