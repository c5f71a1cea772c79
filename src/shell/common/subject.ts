import { md5 } from '#/platform/crypto';
import { fromJson } from '#/platform/functions';

/** The fields of a request that name what it is about, or how those are called that only the service knows. */
export type SubjectFields = readonly string[] | RegExp;

/** What a request is about: marks of the named records, by the fields that name them. */
export type Subject = Record<string, string[]>;

/** Several ids come as a list, as a text with "," between or behind them, or as the names of a record's fields. */
const idsOf = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? Object.keys(value)
    : String(value ?? '')
        .replace(/,$/, '')
        .split(',');

/** Tells one record from another, and nobody who the people are: some are named by their phone numbers. */
const markOf = (id: string) => id && md5(id).slice(0, 6);

/** Finds the fields wherever in the request they stand. Some parts of it travel as JSON text. */
export function subjectOf(request: unknown, fields: SubjectFields): Subject {
  const names = (field: string) => (fields instanceof RegExp ? fields.test(field) : fields.includes(field));
  const found: Subject = {};
  const look = (value: unknown) => {
    const record = typeof value === 'string' ? fromJson(value) : value;
    if (typeof record !== 'object' || record === null) return;
    for (const [field, inner] of Object.entries(record)) {
      if (names(field)) found[field] = [...(found[field] ?? []), ...idsOf(inner).map(markOf)];
      else look(inner);
    }
  };
  look(request);
  return found;
}

/** Of several records, one in common is enough: nothing may be done twice with it. */
export const isSameSubject = (one: Subject, other: Subject) =>
  Object.keys({ ...one, ...other }).every(field => {
    const [ids = [''], others = ['']] = [one[field], other[field]];
    return ids.some(id => others.includes(id));
  });
