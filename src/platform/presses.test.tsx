import { useState } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { altering, answerCame, pressedDialog, screenChanged, secondPressOver } from './presses';
import { PressWatch } from './ui/PressWatch';

const done = vi.fn();
let showNext: () => void;

function Page() {
  const [name, setName] = useState('first');
  showNext = () => setName('next');
  return (
    <PressWatch>
      <TouchableOpacity key={name} style={{ height: 60 }} onPress={() => done(name)}>
        <Text>{name}</Text>
        <Text>more</Text>
      </TouchableOpacity>
      <TouchableOpacity style={{ height: 60 }} onPress={() => done('other')}>
        <Text>other</Text>
      </TouchableOpacity>
    </PressWatch>
  );
}

async function openPage() {
  const view = await screen(<Page />);
  await expect.element(view.getByText('first')).toBeVisible();
  done.mockClear();
}

const press = (clientY: number) =>
  document
    .elementFromPoint(10, clientY)
    ?.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1, clientX: 10, clientY }));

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

test('answers that keep coming in hold off a press only once', async () => {
  await openPage();
  press(10);
  await drawNext();
  press(10);
  answerCame();
  press(10);
  expect(done.mock.calls.flat()).toEqual(['first', 'next']);
});

test("where a dialog's button was, the page takes no press at once either", async () => {
  await openPage();
  pressedDialog();
  press(10);
  expect(done).toHaveBeenCalledTimes(1);
});

test("a dialog of the host that follows an answer isn't closed unread by the second press", async () => {
  await openPage();
  press(10);
  const over = vi.fn();
  await secondPressOver();
  answerCame();
  secondPressOver().then(over);
  await pause(300);
  expect(over).not.toHaveBeenCalled();
  await pause(600);
  expect(over).toHaveBeenCalled();
});
