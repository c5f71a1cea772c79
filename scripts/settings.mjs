import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

const SALTS_NEEDED = 99;

export const environment = process.env.APP_ENV ?? 'development';

const configFolder = fileURLToPath(new URL('../config/', import.meta.url));
/** The chosen settings. */
export const settingsPath = `${configFolder}${environment}.json`;

const text = readFileSync(settingsPath, 'utf8');
const settings = JSON.parse(text);

/** A setting that is missing would become part of an address as "undefined". */
const missing = (sample, chosen, path = '') =>
  Object.entries(sample).flatMap(([name, value]) => {
    if (chosen[name] === undefined) return [path + name];
    const isGroup = typeof value === 'object' && !Array.isArray(value);
    return isGroup ? missing(value, chosen[name], `${path}${name}.`) : [];
  });
const lacking = missing(JSON.parse(readFileSync(`${configFolder}development.json`, 'utf8')), settings);
if (lacking.length > 0) throw new Error(`${settingsPath} lacks ${lacking.join(', ')}`);

// A salt that is missing or too long makes a key that anybody can guess, or none, and nothing would tell of it.
const { SALTS, BASE_URL } = settings;
if (SALTS.length < SALTS_NEEDED || SALTS.some(salt => !/^[\x21-\x7e]{1,16}$/.test(salt))) {
  throw new Error(`${settingsPath} needs ${SALTS_NEEDED} SALTS of 1 to 16 ASCII characters each`);
}

const { PHONE_GATEWAY } = process.env;
if (PHONE_GATEWAY && !/^https?:\/\/[^/]+$/.test(PHONE_GATEWAY)) {
  throw new Error(`PHONE_GATEWAY is to be like http://192.168.1.5:5173, not ${PHONE_GATEWAY}`);
}

/** A browser finds the sample gateway on the app's own server. Phones have none, and need the host in each address. */
const lacksHost = BASE_URL.startsWith('/');
export const isForPhones = !lacksHost || Boolean(PHONE_GATEWAY);
export const phoneSettingsPath =
  lacksHost && PHONE_GATEWAY
    ? fileURLToPath(new URL('../dist/phoneSettings.json', import.meta.url))
    : settingsPath;

export function writePhoneSettings() {
  if (phoneSettingsPath === settingsPath) return;
  mkdirSync(dirname(phoneSettingsPath), { recursive: true });
  writeFileSync(phoneSettingsPath, text.replaceAll(`"${BASE_URL}`, `"${PHONE_GATEWAY}${BASE_URL}`));
}
