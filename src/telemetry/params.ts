import type { Fields } from './tracer/state';

function asNumber(value: unknown) {
  if (!value && value !== 0) return undefined;
  return Number(value) || 0;
}

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const asText = (value: unknown) => (isRecord(value) ? JSON.stringify(value) : String(value));

/** Makes the function that gives event parameters the types which the analytics expect of them. */
export function typedParams(textKeys: string[], numberKeys: string[]) {
  return (params: Fields = {}): Fields => {
    const typed = { ...params };
    for (const key of textKeys) if (typed[key]) typed[key] = asText(typed[key]);
    for (const key of numberKeys) if (key in typed) typed[key] = asNumber(typed[key]);
    return typed;
  };
}

/** Turns the lists and records among the parameters into JSON texts. */
export function transform(params: Fields) {
  for (const [key, value] of Object.entries(params)) {
    if (!Array.isArray(value) && !isRecord(value)) continue;
    try {
      params[key] = JSON.stringify(value);
    } catch (failure) {
      console.log(failure);
    }
  }
  return params;
}
