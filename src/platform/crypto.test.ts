import { createCipheriv, createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { fromBase64, fromUtf8, toBase64, toUtf8 } from './bytes';
import { decryptAes, encryptAes, md5 } from './crypto';

const texts = [
  '',
  'a',
  'ab',
  'abc',
  'sample-client,1700000000000',
  '取件é\u07ff\u0800\uffff😀',
  '返仓'.repeat(9000),
];

test.each(texts)('texts, ciphers and sums agree with the reference: %#', text => {
  const bytes = Buffer.from(text);
  expect(Buffer.from(toUtf8(text)).equals(bytes)).toBe(true);
  expect(fromUtf8(bytes)).toBe(text);
  expect(toBase64(bytes)).toBe(bytes.toString('base64'));
  expect(Buffer.from(fromBase64(bytes.toString('base64'))).equals(bytes)).toBe(true);
  expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));

  const reference = createCipheriv('aes-128-ecb', 'short-salt000000', null);
  const cipherText = reference.update(text, 'utf8', 'base64') + reference.final('base64');
  expect(encryptAes(text, 'short-salt', '0')).toBe(cipherText);
  expect(decryptAes(cipherText, 'short-salt', '0')).toBe(text);
});

test('what does not open throws', () => {
  const cipherText = encryptAes('{"ret":1}', 'one', '0');
  expect(() => decryptAes(cipherText, 'another', '0')).toThrow();
  expect(() => decryptAes('no Base64!', 'one', '0')).toThrow('Base64');
});

test.each([
  ['a stray following byte', [0x80]],
  ['a cut character', [0xe5, 0x8f]],
  ['a character longer than needed', [0xc0, 0xaf]],
  ['half a pair', [0xed, 0xa0, 0x80]],
  ['beyond the last character', [0xf4, 0x90, 0x80, 0x80]],
])('bytes that are not UTF-8 are refused: %s', (_, bytes) => {
  expect(() => fromUtf8(Uint8Array.from(bytes))).toThrow('UTF-8');
});
