import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { colors } from './colors';

test('a colour that has a name is called by it', () => {
  const literal = new RegExp(`['"](${Object.values(colors).join('|')})['"]`, 'gi');
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter(file => /^(apps|features|shell|ui\/(common|sales))\/.*(?<!\.test)\.tsx?$/.test(file))
    .filter(file => file !== 'ui/common/theme/colors.ts');
  const unnamed = files.flatMap(file =>
    Array.from(readFileSync(`src/${file}`, 'utf8').matchAll(literal), ([color]) => `${file}: ${color}`),
  );
  expect(unnamed).toEqual([]);
});
