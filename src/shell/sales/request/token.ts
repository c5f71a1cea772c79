import { md5 } from '#/platform/crypto';
import { aesEncrypt, randomSalt, saltOf } from '#/shell/common/salts';
import { sessionInfo } from '../session';

/** The cipher text of a text and the time, and the index of its salt. */
function sealed(text: string) {
  const salt = randomSalt();
  return `${aesEncrypt(`${text},${Math.floor(Date.now() / 1000)}`, salt)},${salt}`;
}

export const encryptToken = () => sealed(String(sessionInfo.app.token));

/** A photo for the face check; none stays none. */
export const encryptFaceImage = (image?: string) => (image ? sealed(image) : undefined);

const isIndex = (salt: unknown) => Number.isInteger(salt);

/** Only bodies with a `salt_index` are signed. */
export const isSigned = (body: object) => 'salt_index' in body && isIndex(body.salt_index);

/** The signature of a body whose values are texts, numbers or nothing. */
export function sign(body: Record<string, unknown>) {
  const time = body.time_stamp || Date.now();
  const salt = isIndex(body.salt_index) ? Number(body.salt_index) : randomSalt();
  const fields = { ...body, salt_index: salt, time_stamp: time };
  const names = Object.keys(fields).sort() as (keyof typeof fields)[];
  const text = names.map(name => `${name}=${fields[name]}`).join('&');
  return [md5(text.toLowerCase() + saltOf(salt)), salt, time].join(',');
}
