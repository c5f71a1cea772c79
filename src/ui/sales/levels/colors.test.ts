import { expect, test } from 'vitest';
import { type SalesServices, setSalesServices } from '../services';
import { drawUpColor, progressColor, tagColor } from './colors';

const signIn = (isManager: boolean) => setSalesServices({ isManager: () => isManager } as SalesServices);

test.each([
  ['P3-2', '#884C19', '#884C194D', '#DB853D'],
  ['P1-3', '#3C3C3C', '#3C3C3C4D', '#777777'],
  ['P5', '#887519', '#8875194D', '#E0C95A'],
  ['M1-2', '#15213B', '#15213B4D', '#345193'],
])('the level %s has its colours', (level, main, faint, tag) => {
  signIn(false);
  expect([progressColor(level), drawUpColor(level), tagColor(level)]).toEqual([main, faint, tag]);
});

test.each([
  { isManager: true, main: '#0B2626', tag: '#2C9D9D' },
  { isManager: false, main: '#3C3C3C', tag: '#777777' },
])('other levels have those of the first level of the role, %o', ({ isManager, main, tag }) => {
  signIn(isManager);
  expect([progressColor(), progressColor('-'), progressColor('X1')]).toEqual([main, main, main]);
  expect([drawUpColor(), drawUpColor('X1')]).toEqual(['', `${main}4D`]);
  expect([tagColor('P5-1'), tagColor('')]).toEqual([tag, tag]);
});
