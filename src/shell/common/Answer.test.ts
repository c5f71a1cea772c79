import { expect, test } from 'vitest';
import { Answer } from './Answer';

test('holds the answer to the latest question, and never one under another choice', async () => {
  const asked: { choice: string; answer: (value: string[]) => void; fail: () => void }[] = [];
  const answer = new Answer<string[], string>(
    choice =>
      new Promise((resolve, fail) => asked.push({ choice, answer: resolve, fail: () => fail({ ret: 0 }) })),
  );
  const first = answer.show('a');
  const second = answer.show('b');
  asked[1].answer(['of b']);
  asked[0].answer(['of a']);
  await Promise.all([first, second]);
  const known = answer.value;
  expect([answer.choice, known]).toEqual(['b', ['of b']]);

  const same = answer.reload();
  asked[2].answer(['of b']);
  await same;
  expect(answer.value).toBe(known);

  const refused = answer.refresh();
  asked[3].fail();
  await refused;
  expect([answer.hasFailed, answer.value]).toEqual([true, known]);
  const renewed = answer.refresh();
  const latest = answer.known();
  asked[4].answer(['of b now']);
  await renewed;
  expect(await latest).toEqual(['of b now']);
  answer.show('c');
  expect([answer.isKnown, answer.value]).toEqual([false, undefined]);
});

test('asks once for what lasts, also when the page is pulled down', async () => {
  let asked = 0;
  const load = async () => {
    asked += 1;
    if (asked === 1) throw { ret: 0 };
    return 'menu';
  };
  const menu = new Answer(load, true);
  await menu.refresh();
  menu.pull();
  await menu.refresh();
  menu.pull();
  menu.renew();
  expect([menu.value, asked]).toEqual(['menu', 2]);
});
