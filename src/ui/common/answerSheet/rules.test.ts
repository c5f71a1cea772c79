/*
 * Runs the rules on small answer lists: which conditions let a question show, and when a sheet can
 * be committed. Ids come as numbers or as text on purpose, since conditions hold them as text and
 * the two must still match.
 */
import { expect, test } from 'vitest';
import type { AnswerList, OptionExtAnswer, SurveyQuestion } from './records';
import { checkButtonEnable, checkVisibleIf } from './rules';

const answered = (answers: Record<string, (number | string)[]>): AnswerList =>
  Object.fromEntries(
    Object.entries(answers).map(([questionId, questionOptionIds]) => [
      questionId,
      { questionId, questionOptionIds },
    ]),
  );

/**
 * The or binds tighter here: this reads as (3 or 4) and 9. With the usual precedence q1: [3, 4]
 * would pass without any order, and the second row expects false.
 */
const either = '({q1} contains 3) or ({q1} contains 4) and ({order} contains 9)';

test.each([
  [either, { q1: [4], order: [8, '9'] }, true],
  [either, { q1: [3, 4] }, false],
  [either, { q1: [5], order: [9] }, false],
  ['({q1} contains 3)', { q1: [30] }, false],
  ['({q1} contains 3)', {}, false],
  ['({q1} = 3)', { q1: [3] }, false],
])('%s, after %j', (condition, answers, isVisible) => {
  expect(checkVisibleIf(answered(answers as Record<string, number[]>), condition)).toBe(isVisible);
});

const questions: SurveyQuestion[] = [
  { uniqueKey: 'q1', showType: 'radio' },
  { uniqueKey: 'q2', showType: 'radio', visibleIf: '({q1} contains 1)' },
  { uniqueKey: 'q3', showType: 'radio' },
];

test('a sheet can be committed when each question that shows is answered, whatever hidden ones hold', () => {
  // Option 2 keeps q2 hidden, so q1 and q3 are enough.
  expect(checkButtonEnable(questions, answered({ q1: [2], q3: [1] }))).toBe(true);
  // An answer to the hidden q2 does not make up for the missing one to q3.
  expect(checkButtonEnable(questions, answered({ q1: [2], q2: [1] }))).toBe(false);
  // Option 1 brings up q2, which has no answer yet.
  expect(checkButtonEnable(questions, answered({ q1: [1], q3: [1] }))).toBe(false);
});

test.each([
  ['input', 1, ' ', false],
  ['input', 1, '豆瓣酱', true],
  ['input', '0', '', true],
  ['range', 1, '', false],
  ['range', 1, '5', false],
  ['range', 1, '5,', false],
  ['range', 1, '5,8', true],
  ['range', 1, ',8', true],
  ['range', false, '5', true],
])(
  'an option that asks for "%s" (required: %s) with the text "%s"',
  (act, whetherRequired, actText, isDone) => {
    const extension: OptionExtAnswer = { optionId: 1, act, whetherRequired, actText };
    const answer = { questionId: 'q1', questionOptionIds: [1], answerText: [extension] };
    // Just q1 is passed, which has no condition, so the result hangs on the extension.
    expect(checkButtonEnable(questions.slice(0, 1), { q1: answer })).toBe(isDone);
  },
);
