import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { PagedList } from './PagedList';
import { PagedListView } from './PagedListView';

test('only the row that was replaced is drawn anew', async () => {
  const drawn: string[] = [];
  const list = new PagedList<string>({ end: 'first answer', load: async () => ['a', 'b', 'c'] });
  const renderItem = ({ item }: { item: string }) => {
    drawn.push(item);
    return <Text>{item}</Text>;
  };
  const view = await screen(<PagedListView list={list} renderItem={renderItem} />);
  await list.refresh();
  await expect.element(view.getByText('c')).toBeVisible();
  list.replace('b', 'typed');
  await expect.element(view.getByText('typed')).toBeVisible();
  expect(drawn).toEqual(['a', 'b', 'c', 'typed']);
});
