import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { List } from './List';
import { ListRow } from './ListRow';

test('a row draws texts, records and elements, and only a clickable one takes presses', async () => {
  const press = vi.fn();
  const view = await screen(
    <List renderHeader={<Text>header</Text>}>
      <ListRow prefix="still" content="text" onPress={press} />
      <ListRow
        size="lg"
        prefix={{ icon: <Text>icon</Text>, label: 'label', description: { value: 'more' } }}
        content={{ label: { value: 'red', config: { style: { color: 'red' }, numberOfLine: 1 } } }}
        clickable
        onPress={press}
      />
      <ListRow prefix={<Text>left</Text>} content={<Text>right</Text>} clickable clickableWithArrow={false} />
    </List>,
  );
  await view.getByText('still').click({ force: true });
  expect(press).not.toHaveBeenCalled();
  await view.getByText('more').click();
  expect(press.mock.calls).toEqual([[]]);

  await expect.element(view.getByText('still')).toHaveStyle({ fontSize: '14px', maxWidth: '86px' });
  await expect.element(view.getByText('label')).toHaveStyle({ fontSize: '16px', maxWidth: '98px' });
  await expect.element(view.getByText('red')).toHaveStyle({ color: 'rgb(255, 0, 0)', textAlign: 'right' });
  const texts = view.getByText(/./).elements();
  expect(texts.filter(({ children }) => !children.length).map(({ textContent }) => textContent)).toEqual([
    ...['header', 'still', 'text'],
    ...['icon', 'label', 'more', 'red'],
    ...['left', 'right'],
  ]);
  // Only the clickable row with an arrow has a drawing.
  expect(document.querySelectorAll('svg')).toHaveLength(1);
});
