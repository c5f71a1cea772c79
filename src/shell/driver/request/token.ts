import { isEmpty } from '#/platform/functions';
import { aesDecrypt, aesEncrypt, randomSalt } from '#/shell/common/salts';

/** The cipher text, the index of its salt and the time, as the gateway takes them apart again. */
function sealed(plainAt: (time: number) => string) {
  const index = randomSalt();
  const time = Date.now();
  return [aesEncrypt(plainAt(time), index), index, time].join(',');
}

/** The request token `sign`. */
export const encryptToken = (clientId: string) => sealed(time => `${clientId},${time}`);

export const encryptV4 = (json: string) => ({ body: sealed(() => json) });

/** The record inside a wrapped answer; the empty text when it can't be opened. */
export function aesDecryptV4(answer?: { body?: string } | null) {
  const body = answer?.body ?? '';
  if (isEmpty(body)) return '';
  const fields = body.split(',');
  const index = fields.at(-2);
  if (fields.length < 3 || index === undefined) return '';
  try {
    return JSON.parse(aesDecrypt(fields.slice(0, -2).join(','), index));
  } catch {
    return '';
  }
}
