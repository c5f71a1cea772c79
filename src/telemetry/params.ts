import type { Fields } from './tracer/state';

function asNumber(value: unknown) {
  if (!value && value !== 0) return undefined;
  return Number(value) || 0;
}

/** Makes the function that gives event parameters the types which the analytics expect of them. */
export function typedParams(textKeys: string[], numberKeys: string[]) {
  return (params: Fields = {}): Fields => {
    const typed = { ...params };
    for (const key of textKeys) if (typed[key]) typed[key] = String(typed[key]);
    for (const key of numberKeys) if (key in typed) typed[key] = asNumber(typed[key]);
    return typed;
  };
}

function isListOrRecord(value: unknown) {
  if (typeof value !== 'object' || value === null) return false;
  return Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
}

/** Turns the lists and records among the parameters into JSON texts. */
export function transform(params: Fields) {
  for (const [key, value] of Object.entries(params)) {
    if (!isListOrRecord(value)) continue;
    try {
      params[key] = JSON.stringify(value);
    } catch (failure) {
      console.log(failure);
    }
  }
  return params;
}
