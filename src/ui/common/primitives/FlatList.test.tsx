import { useState } from 'react';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { FlatList, Text, TouchableOpacity } from '.';

const drawn: Record<string, number> = {};

function draw(row: string) {
  drawn[row] = (drawn[row] ?? 0) + 1;
  return <Text style={{ height: 50 }}>{row}</Text>;
}

const names = Array.from({ length: 100 }, (_, index) => `row ${index}`);

function Page() {
  const [mark, setMark] = useState('');
  return (
    <>
      <TouchableOpacity onPress={() => setMark('*')}>
        <Text>mark</Text>
      </TouchableOpacity>
      <FlatList data={names} keyExtractor={name => name} renderItem={({ item }) => draw(item + mark)} />
    </>
  );
}

test('rows are drawn once while the list fills itself, and anew with the page', async () => {
  const view = await screen(<Page />);
  await expect.element(view.getByText('row 99')).toBeInTheDocument();
  expect(new Set(Object.values(drawn))).toEqual(new Set([1]));
  await view.getByText('mark').click();
  await expect.element(view.getByText('row 99*')).toBeInTheDocument();
});
