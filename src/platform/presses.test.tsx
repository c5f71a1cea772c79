import { useState } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { altering, answerCame, pressedDialog, screenChanged, titleBar } from './presses';

const done = vi.fn();
let showNext: () => void;

function Page() {
  const [name, setName] = useState('first');
  showNext = () => setName('next');
  return (
    <>
      <TouchableOpacity key={name} style={{ height: 60 }} onPress={() => done(name)}>
        <Text>{name}</Text>
        <Text>more</Text>
      </TouchableOpacity>
      <TouchableOpacity style={{ height: 60 }} onPress={() => done('other')}>
        <Text>other</Text>
      </TouchableOpacity>
    </>
  );
}

async function openPage() {
  const view = await screen(<Page />);
  await expect.element(view.getByText('first')).toBeVisible();
  done.mockClear();
}

/** What other tests have left above the page takes no press. */
const press = (clientY: number, clientX = 200) =>
  document
    .elementsFromPoint(clientX, clientY)
    .find(element => element.closest('[data-testid="screen"]'))
    ?.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1, clientX, clientY }));

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

async function drawNext() {
  showNext();
  await vi.waitFor(() => expect(document.body.textContent).toContain('next'));
  answerCame();
}

test.for<{ title: string; between: () => unknown; taken: string[] }>([
  { title: 'nothing was sent', between: () => {}, taken: ['first'] },
  { title: 'an answer left the control alone', between: answerCame, taken: ['first'] },
  { title: 'what was sent is done', between: () => altering(async () => answerCame()), taken: [] },
  { title: 'a press has sent nothing', between: () => altering(async () => {}), taken: ['first'] },
  { title: 'an answer has put another control there', between: drawNext, taken: [] },
])('the second press when $title', async ({ between, taken }) => {
  await openPage();
  press(10);
  await between();
  press(30);
  expect(done.mock.calls.flat()).toEqual(['first', ...taken]);

  // Elsewhere a finger means what it presses, and so it does here once it could see it.
  await pause(850);
  done.mockClear();
  press(30);
  screenChanged();
  press(90);
  expect(done).toHaveBeenCalledTimes(2);
});

test('of steady presses, one a second, each counts; of quick ones, only the first', async () => {
  await openPage();
  const send = () => altering(async () => answerCame());
  for (let count = 0; count < 3; count++) {
    press(10);
    await pause(400);
    await send();
    await pause(600);
  }
  expect(done).toHaveBeenCalledTimes(3);

  press(10);
  await pause(300);
  await send();
  for (let count = 0; count < 5; count++) {
    press(10);
    await pause(300);
  }
  expect(done).toHaveBeenCalledTimes(4);
});

test('quick presses on what has come up since count as soon as it could be seen', async () => {
  await openPage();
  press(10);
  screenChanged();
  await pause(600);
  for (let count = 0; count < 4; count++) {
    press(10);
    await pause(250);
  }
  expect(done.mock.calls.length).toBeGreaterThanOrEqual(4);
});

test('answers that keep coming in hold off a press only once', async () => {
  await openPage();
  press(10);
  await drawNext();
  press(10);
  answerCame();
  press(10);
  expect(done.mock.calls.flat()).toEqual(['first', 'next']);
});

test('the second press on a dialog does nothing on the page below, and who presses on is heard', async () => {
  await openPage();
  pressedDialog();
  press(10);
  expect(done).not.toHaveBeenCalled();
  await pause(500);
  press(10);
  expect(done).toHaveBeenCalledOnce();
});

test('the arrow in the title bar counts again as soon as the page stands, also while it loads', async () => {
  Object.assign(titleBar, { top: 0, bottom: 44 });
  await openPage();
  press(10, 20);
  screenChanged();
  press(10, 20);
  expect(done).toHaveBeenCalledTimes(1);
  await pause(400);
  await drawNext();
  press(10, 20);
  expect(done.mock.calls.flat()).toEqual(['first', 'next']);
});

test('what has only glided away from under the finger leaves its place to the next press', async () => {
  await openPage();
  press(40);
  const view = document.querySelector<HTMLElement>('[data-testid="screen"]');
  if (view) view.style.top = '-30px';
  answerCame();
  press(40);
  expect(done.mock.calls.flat()).toEqual(['first', 'other']);
});
