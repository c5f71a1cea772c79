/*
 * Handles the envelope of driver requests and tells which driver sent them. On wrapped paths the
 * whole body is encrypted and opened by unwrap, and the answer goes back through wrap; on other
 * paths the body carries an encrypted token in sign. identify expects a body that is already
 * unwrapped.
 */
import { decryptAes, encryptAes } from '#/platform/crypto';
import config from '#config';
import { drivers } from '#dev/samples/people';
import { Refusal, type RequestBody } from './sample';

const { SALTS, KEY_FILLER, V4_API } = config;

const requiredHeaders = ['content-type', 'city-id', 'device-token'];

/** Requests and answers of this family are wrapped whole; all other requests carry a token. */
export const isWrapped = (path: string) => V4_API !== '' && path.startsWith(`${V4_API}/`);

/** Opens "cipher text,index of its salt,time". */
function open(sealed: unknown) {
  const [cipherText, index, time, ...others] = String(sealed).split(',');
  const salt = SALTS[Number(index)];
  // A missing time fails too, as the pattern is then tested against the text 'undefined'.
  if (!salt || !/^\d+$/.test(time) || others.length) throw new Error('not sealed by an app');
  return { text: decryptAes(cipherText, salt, KEY_FILLER), time };
}

export function wrap(answer: unknown) {
  // The index travels beside the cipher text so that the receiver picks the same salt.
  const index = Math.floor(Math.random() * SALTS.length);
  const cipherText = encryptAes(JSON.stringify(answer), SALTS[index], KEY_FILLER);
  return { body: [cipherText, index, Date.now()].join(',') };
}

export const unwrap = (record: { body: string }) => JSON.parse(open(record.body).text);

function signer(token: unknown) {
  try {
    const { text, time } = open(token);
    const [clientId, signedTime] = text.split(',');
    // The time inside the cipher text must equal the one written beside it.
    return signedTime === time ? clientId : undefined;
  } catch {
    return undefined;
  }
}

/** The driver who sent a request; a wrapped one has proved itself by opening. */
export function identify(path: string, headers: Headers, body: RequestBody) {
  const missing = requiredHeaders.find(name => !headers.has(name));
  if (missing) throw new Refusal(`缺少请求头 ${missing}`);
  const clientId = isWrapped(path) ? body.clientId : signer(body.sign);
  // Only the part before the first dot counts: 'abc.7' finds the driver 'abc'.
  const person = drivers.find(driver => String(clientId).split('.')[0] === driver.clientId);
  if (!person) throw new Refusal('登录信息已过期，请重新登录', { errorCode: 2001 });
  return person;
}
