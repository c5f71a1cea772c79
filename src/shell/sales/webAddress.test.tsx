import { expect, test } from 'vitest';
import { checkAppVersion } from './appVersion';
import { sessionInfo } from './session';
import { urlAppendParams, urlParams } from './webAddress';

test.each([
  ['https://h/a?a=1#/b?c=2', 'https://h/a?a=1&platform=app#/b?c=2'],
  ['https://h/a?platform=web&b=x+y%20z', 'https://h/a?platform=app&b=x%2By%20z'],
  ['https://h/a?next=/b?c=d&flag&rate=5%', 'https://h/a?next=%2Fb%3Fc%3Dd&flag&rate=5%25&platform=app'],
  ['https://h/a#', 'https://h/a?platform=app'],
])('adds a parameter to %s', (address, expected) => {
  expect(urlAppendParams(address, { platform: 'app' })).toBe(expected);
});

test('parameters after the "#" go first', () => {
  expect(urlParams('https://h/a?id=1&b=%E4%BD%A0#/c?id=2')).toEqual({ id: '2', b: '你' });
});

test.each([
  ['2.10.0', true],
  ['2.9', false],
  ['2.9.9.1', true],
  ['2.9.9', true],
  [undefined, false],
])('version %s of the app is at least 2.9.9: %s', (installed, expected) => {
  sessionInfo.app.app_version = installed;
  expect(checkAppVersion('2.9.9')).toBe(expected);
});
