import { ecb } from '@noble/ciphers/aes.js';
import { md5 as md5Of } from '@noble/hashes/legacy.js';
import { fromBase64, fromUtf8, toBase64, toUtf8 } from './bytes';

const KEY_LENGTH = 16;

const cipherOf = (salt: string, filler: string) => ecb(toUtf8(salt.padEnd(KEY_LENGTH, filler)));

/**
 * The text in AES-128 (ECB, PKCS#7), as Base64. The key is the salt, filled up at its end. The mode hides no
 * repetitions; the gateways ask for it.
 */
export const encryptAes = (text: string, salt: string, filler: string) =>
  toBase64(cipherOf(salt, filler).encrypt(toUtf8(text)));

/** Throws when the cipher text doesn't open with this key. */
export const decryptAes = (cipherText: string, salt: string, filler: string) =>
  fromUtf8(cipherOf(salt, filler).decrypt(fromBase64(cipherText)));

/** The MD5 sum in hexadecimal. */
export const md5 = (text: string) =>
  Array.from(md5Of(toUtf8(text)), byte => byte.toString(16).padStart(2, '0')).join('');
