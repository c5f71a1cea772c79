export type EditedRecord = Record<string, unknown>;

/** How one value of a record is edited. */
export interface FieldSetting {
  /** "enum" chooses from `enumList`, "switch" turns on and off, "object" edits JSON; other texts are typed. */
  type?: 'enum' | 'switch' | 'object' | (string & {});
  /** Title and hint are the value's name without these. */
  title?: string;
  hint?: string;
  enumList?: readonly string[];
}

export type FieldSettings = Record<string, FieldSetting | undefined>;

function toField(value: unknown) {
  if (typeof value === 'object') return JSON.stringify(value);
  return typeof value === 'number' ? String(value) : value;
}

function fromField(field: unknown, before: unknown, type?: string): unknown {
  if (type ? type === 'object' : typeof before === 'object') return JSON.parse(String(field));
  if (type) return field;
  if (typeof before === 'number') return Number(field);
  return typeof before === 'boolean' ? field !== 'false' && Boolean(field) : field;
}

const changeEach = (record: EditedRecord, change: (value: unknown, key: string) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));

/** The record as its fields show it. */
export const toFields = (record: EditedRecord) => changeEach(record, toField);

/** The fields as a record again, each value of the kind that it had. Throws when a JSON text can't be read. */
export const fromFields = (fields: EditedRecord, before: EditedRecord, settings: FieldSettings) =>
  changeEach(fields, (field, key) => fromField(field, before[key], settings[key]?.type));
