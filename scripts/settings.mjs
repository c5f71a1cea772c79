import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const SALTS_NEEDED = 99;

export const environment = process.env.APP_ENV ?? 'development';

/** The chosen settings. */
export const settingsPath = fileURLToPath(new URL(`../config/${environment}.json`, import.meta.url));

// A salt that is missing or too long makes a key that anybody can guess, or none, and nothing would tell of it.
const { SALTS = [] } = JSON.parse(readFileSync(settingsPath, 'utf8'));
if (SALTS.length < SALTS_NEEDED || SALTS.some(salt => !/^[\x21-\x7e]{1,16}$/.test(salt))) {
  throw new Error(`${settingsPath} needs ${SALTS_NEEDED} SALTS of 1 to 16 ASCII characters each`);
}
