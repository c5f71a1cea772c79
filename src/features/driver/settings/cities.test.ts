import { expect, test } from 'vitest';
import { citySections } from './cities';

test('cities stand under the first sound of their names, those that begin with a vowel last', () => {
  const city = (label: string, value: number) => ({ label, value });
  const sections = citySections([
    { children: [city('重庆市', 1), city('安阳市', 2), city('北京市', 3)] },
    {},
    { children: [city('成都市', 4)] },
  ]);
  expect(
    sections.map(({ indexBarTitle, data }) => [indexBarTitle, ...data.map(({ cityObj }) => cityObj.value)]),
  ).toEqual([
    ['B', 3],
    ['C', 1, 4],
    ['#', 2],
  ]);
});
