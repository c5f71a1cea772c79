/*
 * Presses one spot several times in a row and checks that only the first press counts, whether the
 * control there is exchanged or the next list row moves up. The first press redraws the page at
 * once, so the later ones land on 'second', and `done` records whose handler ran.
 */
import { useState } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import { expect, test, vi } from 'vitest';
import { FlatList } from '#/ui/common/primitives';
import { pressAgain, screen } from '#dev/testing';

const done = vi.fn();

/** What is pressed goes away, and the next one takes its place. */
function Page({ isList }: { isList: boolean }) {
  const [names, setNames] = useState(['first', 'second']);
  const draw = (name: string) => (
    <TouchableOpacity
      key={name}
      style={{ height: 60 }}
      onPress={() => {
        done(name);
        setNames(['second']);
      }}
    >
      <Text>{name}</Text>
    </TouchableOpacity>
  );
  if (!isList) return draw(names[0]);
  return <FlatList data={names} keyExtractor={name => name} renderItem={({ item }) => draw(item)} />;
}

test.for([
  { what: 'another control has come', isList: false },
  { what: 'a row has moved', isList: true },
])('where $what under the finger, the next press does nothing', async ({ isList }) => {
  done.mockClear();
  const view = await screen(<Page isList={isList} />);
  const button = view.getByText('first');
  await expect.element(button).toBeVisible();
  // The second press comes before 'second' has stood there for 350 ms; the third comes after that,
  // but within 550 ms of the press before it.
  await pressAgain(button, { times: 3, every: 300 });
  expect(done.mock.calls.flat()).toEqual(['first']);
  await new Promise(resolve => setTimeout(resolve, 900));
  await pressAgain(view.getByText('second'), { times: 1, every: 0 });
  expect(done.mock.calls.flat()).toEqual(['first', 'second']);
});
