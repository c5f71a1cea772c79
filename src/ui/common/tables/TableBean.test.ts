/*
 * Checks that sorting a table bean moves rows inside its configured range alone, and that the bean
 * cuts its rows into fixed and scrolling columns.
 */
import { expect, test } from 'vitest';
import { TableBean } from './TableBean';

const data = [['head'], [3], [1], [2]];

test.each([
  ['all but the first', {}, ['head', 1, 2, 3]],
  ['all', { sortStartRowIndex: 0 }, [1, 2, 3, 'head']],
  ['all but the last', { sortEndRowIndex: 2 }, ['head', 1, 3, 2]],
  ['none', { sortEndRowIndex: 0 }, ['head', 3, 1, 2]],
  ['beyond the end', { sortStartRowIndex: 2, sortEndRowIndex: 9 }, ['head', 3, 1, 2]],
  ['an end before the start', { sortStartRowIndex: 2, sortEndRowIndex: 0 }, ['head', 3, 1, 2]],
])('sorting moves only the rows of its range: %s', (_name, range, rows) => {
  const table = new TableBean<string | number>({ data, ...range });
  // Compares first cells as text; digits come before letters, so 'head' goes last once its row may
  // move.
  table.sort(([a], [b]) => (String(a) < String(b) ? -1 : 1));
  expect(table.data.flat()).toEqual(rows);
  // The cases share this input, so sorting must work on the bean's own copy.
  expect(data.flat()).toEqual(['head', 3, 1, 2]);
});

test('a table is cut into columns as long as it has rows', () => {
  const table = new TableBean({ data: [['a', 'b', 'c'], ['d'], ['e', 'f', 'g', 'h']] });
  expect(table.transposedColumnTitle).toEqual([['a', 'd', 'e']]);
  expect(table.transposedRightAll).toEqual([
    ['b', undefined, 'f'],
    ['c', undefined, 'g'],
  ]);
  expect(new TableBean({}).transposedRightAll).toEqual([]);
});
