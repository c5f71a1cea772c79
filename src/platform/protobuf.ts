import { toUtf8 } from './bytes';

/**
 * A message's fields by name: the field number and the type. A type that is itself a message stands for a list
 * of them.
 */
export interface Message {
  [field: string]: readonly [number: number, type: 'int32' | 'int64' | 'string' | 'bool' | Message];
}

const VARINT = 0;
const LENGTH_PREFIXED = 2;
const HALF = 2 ** 32;

/** Writes a whole number as 64 bits in two halves, since bit operations see only 32 of them. */
function writeVarint(bytes: number[], value: number) {
  let low = value >>> 0;
  let high = Math.floor(value / HALF) >>> 0;
  while (high > 0 || low > 127) {
    bytes.push((low & 127) | 128);
    low = ((high << 25) | (low >>> 7)) >>> 0;
    high >>>= 7;
  }
  bytes.push(low);
}

function writeBytes(bytes: number[], field: number, content: ArrayLike<number>) {
  writeVarint(bytes, field * 8 + LENGTH_PREFIXED);
  writeVarint(bytes, content.length);
  for (let i = 0; i < content.length; i++) bytes.push(content[i]);
}

function wholeNumber(value: unknown, type: 'int32' | 'int64' | 'bool') {
  if (type === 'bool') return typeof value === 'boolean' ? Number(value) : undefined;
  const number = Math.trunc(Number(value));
  const fits = type === 'int64' ? Number.isSafeInteger(number) : number === (number | 0);
  return fits ? number : undefined;
}

function write(message: Message, record: object) {
  const bytes: number[] = [];
  for (const [name, value] of Object.entries(record)) {
    const [field, type] = message[name] ?? [];
    if (!field || !type || value === undefined || value === null || value === '') continue;
    if (typeof type === 'object') {
      for (const item of value) writeBytes(bytes, field, write(type, item));
    } else if (type === 'string') {
      writeBytes(bytes, field, toUtf8(String(value)));
    } else {
      const number = wholeNumber(value, type);
      if (number === undefined) continue;
      writeVarint(bytes, field * 8 + VARINT);
      writeVarint(bytes, number);
    }
  }
  return bytes;
}

/**
 * The standard binary form of a record. Fields that the message lacks, empty ones and numbers that their type
 * can't hold are left out. Packages for this build code at run time, which the phone's engine refuses.
 */
export const encode = (message: Message, record: object) => Uint8Array.from(write(message, record));
