/*
 * Checks that a form's changes survive storage as JSON and come back only for fields that still
 * begin as they did.
 */
import { expect, test } from 'vitest';
import { changesBetween, unchanged } from './inputChanges';

const begun = { name: '川味小馆', seats: '20', photos: ['door'], note: undefined as string | undefined };

test('of a form that was left behind, what a colleague has changed since stays as he left it', () => {
  const changes = changesBetween(begun, { ...begun, name: '川味大馆', photos: [], note: '周一休息' });
  // JSON drops the undefined beginning of the note; read back, it is undefined again and still
  // matches.
  const kept = JSON.parse(JSON.stringify(changes));
  expect(unchanged(kept, begun)).toEqual({ name: '川味大馆', photos: [], note: '周一休息' });
  expect(unchanged(kept, { ...begun, name: '川味新馆', seats: '30', photos: ['door', 'kitchen'] })).toEqual({
    note: '周一休息',
  });
});

test('a form that is as it began leaves nothing', () => {
  expect(changesBetween(begun, { ...begun, photos: ['door'] })).toBeUndefined();
  expect(unchanged(undefined, begun)).toBeUndefined();
});
