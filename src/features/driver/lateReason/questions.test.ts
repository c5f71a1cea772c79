import { expect, test } from 'vitest';
import { choose, type ReasonQuestion, reasonResult } from './questions';

const options = [
  { key: 'a', name: '堵车', value: '1', status: 'default' },
  { key: 'b', name: '车辆故障', value: '2' },
];
const question = (key: string, ifMutiSelect: string): ReasonQuestion => ({
  key,
  name: '原因',
  type: 'textSelect',
  ifMutiSelect,
  selectInformation: options,
});
const chosen = (questions: ReasonQuestion[]) =>
  questions.map(({ selectInformation = [] }) =>
    selectInformation.flatMap(({ status, key }) => (status === 'selected' ? key : [])).join(''),
  );

test('options go out again, and exclude those that they must', () => {
  let questions = [question('x', 'single'), question('x', 'multi'), question('y', 'multi')];
  questions = choose(choose(choose(questions, 2, 0), 1, 0), 1, 1);
  expect(chosen(questions)).toEqual(['', 'ab', 'a']);
  questions = choose(choose(questions, 0, 0), 0, 1);
  expect(chosen(questions)).toEqual(['b', '', 'a']);
  expect(chosen(choose(questions, 0, 1))).toEqual(['', '', 'a']);
});

test('each chosen option and each text is a reason of its own; blanks are none', () => {
  const texts = ['  ', '等了很久'].map(value => ({ key: 't', name: '说明', type: 'textArea', value }));
  const questions = choose(choose([question('x', 'multi')], 0, 0), 0, 1);
  expect(reasonResult([...questions, ...texts])).toEqual([
    { name: '原因', key: 'x', value: undefined, options: [{ value: '1', name: '堵车', key: 'a' }] },
    { name: '原因', key: 'x', value: undefined, options: [{ value: '2', name: '车辆故障', key: 'b' }] },
    { name: '说明', key: 't', value: '等了很久' },
  ]);
});
