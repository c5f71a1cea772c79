import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { appPhone } from './appPhone';

const phone = appPhone();

test('every module that another one needs is in a bundle', () => {
  expect(phone.missingModules(), 'does entry/base.ts name every app?').toEqual([]);
});

test('modules that load on first use need no browser', () => {
  const files = readdirSync('src', { recursive: true }).map(file => `src/${file}`);
  const shipped = files.filter(phone.holds);
  expect(shipped).not.toEqual([]);
  for (const file of shipped) phone.load(file);
});
