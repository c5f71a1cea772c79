import { expect, test } from 'vitest';
import { distanceToUnit, getDistance, getDistanceWithUnit } from './distance';

test.each([
  [0, ''],
  ['?', ''],
  [1000, '1000m'],
  [1001, '1.00km'],
  [99_000, '99.00km'],
  [99_001, '>99km'],
])('%s metres read "%s"', (metres, text) => {
  expect(distanceToUnit(metres)).toBe(text);
});

test('measures along the earth', () => {
  expect(getDistance(39.9, 116.4, 39.9, 116.5)).toBe(8540);
  expect(getDistanceWithUnit('39.9', '116.4', 39.9, 116.4)).toBe('');
});
