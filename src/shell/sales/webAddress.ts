import { CRM_MOBILE } from './environment';

/** A key that stands without "=" has no value. */
type AddressParams = Record<string, string | undefined>;

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function paramsOf(part = ''): AddressParams {
  const start = part.indexOf('?') + 1;
  const pieces = start ? part.slice(start).split('&').filter(Boolean) : [];
  return Object.fromEntries(
    pieces.map(piece => {
      const [key, ...value] = piece.split('=');
      return [decode(key), value.length ? decode(value.join('=')) : undefined];
    }),
  );
}

/** The parameters of an address. Those after "#" go before others of the same name. */
export function urlParams(address: string): AddressParams {
  const [main, fragment] = address.split('#');
  return { ...paramsOf(main), ...paramsOf(fragment) };
}

type Values = Record<string, string | number | boolean | null | undefined>;

export const query2str = (params: Values) =>
  Object.entries(params)
    .map(([key, value]) => [key, ...(value === undefined ? [] : [String(value)])].map(encodeURIComponent))
    .map(pair => pair.join('='))
    .join('&');

/** The address with more parameters, or other values for those that it has. */
export function urlAppendParams(address: string, params: Values) {
  const [main, fragment] = address.split('#');
  const query = query2str({ ...paramsOf(main), ...params });
  return main.split('?')[0] + (query && `?${query}`) + (fragment ? `#${fragment}` : '');
}

/** Scheme and host, where an address has both. */
const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

const { location } = globalThis as { location?: { origin: string } };

/** Where the sales web pages come from. In a browser that can be the server of the app itself. */
export const salesWebOrigin = CRM_MOBILE.startsWith('/') ? location?.origin : originOf(CRM_MOBILE);

/** Pages of any other host must never learn who is signed in. */
export const isSalesWebPage = (address: string) =>
  salesWebOrigin !== undefined && originOf(address) === salesWebOrigin;

/** The address as it is opened for the user, whose token the sales web pages read from it. */
export function withUserToken(address: string, token = '') {
  if (!isSalesWebPage(address)) return address;
  return `${address}${address.includes('?') ? '&' : '?'}atoken=${encodeURIComponent(token)}`;
}
