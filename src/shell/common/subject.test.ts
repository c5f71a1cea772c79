import { expect, test } from 'vitest';
import { isSameSubject, subjectOf } from './subject';

const names = ['company_id', 'task_ids', 'oi_id', 'infos'];
const about = (request: object) => subjectOf(request, names);

test.for([
  { one: { company_id: 7, text: 'late' }, other: { text: 'too late', company_id: '7' }, same: true },
  { one: { company_id: 7 }, other: { company_id: 8 }, same: false },
  { one: { task_ids: [1, 2] }, other: { task_ids: '2,3' }, same: true },
  { one: { task_ids: [1, 2] }, other: { task_ids: [3] }, same: false },
  { one: { task_ids: '1,2,' }, other: { task_ids: '3,' }, same: false },
  { one: { infos: { 7: 'late' } }, other: { infos: { 8: 'late' } }, same: false },
  {
    one: { company_id: 7, items: [{ oi_id: 1, num: 2 }] },
    other: { company_id: 7, items: [{ oi_id: 2 }, { oi_id: 1, num: 5 }] },
    same: true,
  },
  {
    one: { company_id: 7, items: [{ oi_id: 1 }] },
    other: { company_id: 8, items: [{ oi_id: 1 }] },
    same: false,
  },
])('$one and $other', ({ one, other, same }) => {
  expect(isSameSubject(about(one), about(other))).toBe(same);
});
