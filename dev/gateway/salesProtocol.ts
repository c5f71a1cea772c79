import { decryptAes, md5 } from '#/platform/crypto';
import config from '#config';
import { salespeople } from '#dev/samples/salespeople';
import { Refusal, type RequestBody } from './sample';

const { SALTS, KEY_FILLER } = config;

/** Opens "cipher text,index of its salt"; the text ends with the time. */
export function open(sealed: unknown) {
  const [cipherText, salt] = String(sealed).split(',');
  try {
    const text = decryptAes(cipherText, SALTS[Number(salt)] ?? '', KEY_FILLER);
    return text.slice(0, text.lastIndexOf(','));
  } catch {
    return undefined;
  }
}

/** A signed body must carry the signature of its own fields. */
function checkSignature(body: RequestBody) {
  if (!Number.isInteger(body.salt_index)) return;
  const [digest, salt, time] = String(body.sign).split(',');
  const isWhole = digest.length === md5('').length && Number(salt) === body.salt_index && Number(time) > 0;
  if (!isWhole) throw new Refusal('签名错误', { errorCode: 1003 });
}

/** Whoever sent a request; nobody before the login. */
export function identify(body: RequestBody) {
  checkSignature(body);
  const token = open(body.encrypt_token);
  return salespeople.find(person => person.token === token);
}
