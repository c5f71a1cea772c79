import { expect, test } from 'vitest';
import { getTreeValues, walkCascade } from './cascade';

test('a cascade keeps values that exist and falls back to the first option', () => {
  const city = (value: string) => ({ label: value, value });
  const tree = [
    { ...city('河北'), children: [city('石家庄'), city('朝阳')] },
    { ...city('辽宁'), children: [city('沈阳'), city('朝阳')] },
    city('台湾'),
  ];
  const values = (...chosen: string[]) => walkCascade(tree, chosen).map(level => level.chosen?.value);
  expect(values('辽宁', '朝阳')).toEqual(['辽宁', '朝阳']);
  expect(values('辽宁', '石家庄')).toEqual(['辽宁', '沈阳']);
  expect(values('台湾', '朝阳', '')).toEqual(['台湾', undefined, undefined]);
  expect([getTreeValues(tree), getTreeValues()]).toEqual([['河北', '石家庄'], []]);
  expect(walkCascade(tree, ['?']).map(({ matches, options }) => [matches, options.length])).toEqual([
    [false, 3],
  ]);
});
