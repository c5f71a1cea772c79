/** Texts as bytes and back. The phones' engines lack `TextDecoder`, and not all have `atob`. */

/** Keeps the argument list short of the engines' limit. */
const CHUNK = 8192;

function textOf(codeUnits: number[]) {
  let text = '';
  for (let start = 0; start < codeUnits.length; start += CHUNK) {
    text += String.fromCharCode(...codeUnits.slice(start, start + CHUNK));
  }
  return text;
}

export function toUtf8(text: string) {
  const bytes: number[] = [];
  for (const character of text) {
    const point = character.codePointAt(0) as number;
    const code = point >= 0xd800 && point < 0xe000 ? 0xfffd : point;
    if (code < 0x80) bytes.push(code);
    else if (code < 0x800) bytes.push(0xc0 | (code >> 6), 0x80 | (code & 63));
    else if (code < 0x10000) bytes.push(0xe0 | (code >> 12), 0x80 | ((code >> 6) & 63), 0x80 | (code & 63));
    else {
      bytes.push(0xf0 | (code >> 18), 0x80 | ((code >> 12) & 63));
      bytes.push(0x80 | ((code >> 6) & 63), 0x80 | (code & 63));
    }
  }
  return Uint8Array.from(bytes);
}

/** Throws when the bytes are not UTF-8. */
export function fromUtf8(bytes: Uint8Array) {
  const units: number[] = [];
  for (let i = 0; i < bytes.length; ) {
    const lead = bytes[i++];
    if (lead < 0x80) {
      units.push(lead);
      continue;
    }
    const following = lead < 0xe0 ? 1 : lead < 0xf0 ? 2 : 3;
    let code = lead & (0x3f >> following);
    for (let n = 0; n < following; n++) {
      if ((bytes[i] & 0xc0) !== 0x80) throw new Error('not UTF-8');
      code = (code << 6) | (bytes[i++] & 63);
    }
    const least = [0x80, 0x800, 0x10000][following - 1];
    const surrogate = code >= 0xd800 && code < 0xe000;
    if (lead < 0xc0 || lead > 0xf4 || code < least || code > 0x10ffff || surrogate) {
      throw new Error('not UTF-8');
    }
    if (code < 0x10000) units.push(code);
    else units.push(0xd7c0 + (code >> 10), 0xdc00 + (code & 0x3ff));
  }
  return textOf(units);
}

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const digitValues = new Map([...DIGITS].map((digit, value) => [digit.charCodeAt(0), value]));

export function toBase64(bytes: Uint8Array) {
  const units: number[] = [];
  for (let i = 0; i < bytes.length; i += 3) {
    const group = (bytes[i] << 16) | ((bytes[i + 1] ?? 0) << 8) | (bytes[i + 2] ?? 0);
    for (let n = 0; n < 4; n++) {
      units.push(i + n > bytes.length ? 61 : DIGITS.charCodeAt((group >> (18 - 6 * n)) & 63));
    }
  }
  return textOf(units);
}

/** Throws when the text is not Base64. */
export function fromBase64(text: string) {
  const digits = text.replace(/={1,2}$/, '');
  const bytes = new Uint8Array(Math.floor((digits.length * 3) / 4));
  let bits = 0;
  for (let i = 0, end = 0; i < digits.length; i++) {
    const value = digitValues.get(digits.charCodeAt(i));
    if (value === undefined) throw new Error('not Base64');
    bits = (bits << 6) | value;
    if (i % 4) bytes[end++] = bits >> (6 - 2 * (i % 4));
  }
  return bytes;
}
