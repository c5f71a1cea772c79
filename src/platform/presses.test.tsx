import { useState } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { answerCame, pressedDialog, screenChanged } from './presses';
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
      </TouchableOpacity>
      <TouchableOpacity style={{ height: 60 }} onPress={() => done('other')}>
        <Text>other</Text>
      </TouchableOpacity>
    </PressWatch>
  );
}

const press = (clientY: number) =>
  document
    .elementFromPoint(50, clientY)
    ?.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1, clientX: 50, clientY }));

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

test.for<{ title: string; between: () => unknown; taken: string[] }>([
  { title: 'nothing was sent', between: () => {}, taken: ['first'] },
  { title: 'an answer left the control alone', between: answerCame, taken: ['first'] },
  { title: 'what was sent is done', between: screenChanged, taken: [] },
  {
    title: 'an answer has put another control there',
    between: async () => {
      showNext();
      await vi.waitFor(() => expect(document.body.textContent).toContain('next'));
      answerCame();
    },
    taken: [],
  },
])('the second press when $title', async ({ between, taken }) => {
  const view = await screen(<Page />);
  await expect.element(view.getByText('first')).toBeVisible();
  done.mockClear();
  press(20);
  await between();
  press(40);
  expect(done.mock.calls.flat()).toEqual(['first', ...taken]);

  // Elsewhere a finger means what it presses, and so it does here once it could see it.
  await pause(750);
  done.mockClear();
  press(40);
  screenChanged();
  press(90);
  expect(done).toHaveBeenCalledTimes(2);
});

test("where a dialog's button was, the page takes no press at once either", async () => {
  const view = await screen(<Page />);
  await expect.element(view.getByText('first')).toBeVisible();
  done.mockClear();
  pressedDialog();
  screenChanged();
  press(20);
  expect(done).toHaveBeenCalledTimes(1);
});
