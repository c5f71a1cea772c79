import { decryptAes, encryptAes } from '#/platform/crypto';
import config from '#config';

const SALT_COUNT = 99;

export const saltOf = (index: number | string) => config.SALTS[Number(index)] ?? '';

/** The index of one of the salts that the apps share with their gateways. */
export const randomSalt = () => Math.floor(Math.random() * SALT_COUNT);

export const aesEncrypt = (text: string, salt: number | string) =>
  encryptAes(text, saltOf(salt), config.KEY_FILLER);

export const aesDecrypt = (cipherText: string, salt: number | string) =>
  decryptAes(cipherText, saltOf(salt), config.KEY_FILLER);
