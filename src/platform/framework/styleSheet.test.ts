/*
 * Checks the key order that flatten gives, by comparing entries, since toEqual ignores key order
 * in objects.
 */
import { StyleSheet } from 'react-native';
import { expect, test } from 'vitest';

test('the room at one side holds beside that for all sides, whichever was named first', () => {
  const style = StyleSheet.flatten([{ paddingBottom: 34 }, { padding: 10, margin: 4 }]);
  expect(Object.entries(style)).toEqual([
    ['margin', 4],
    ['padding', 10],
    ['paddingBottom', 34],
  ]);
});
