/*
 * Checks in a rendered grid that children beyond the first page start out of sight and come into
 * view after a swipe.
 */
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { DataGrid } from './DataGrid';

test('figures that fill more than a page can be swiped to', async () => {
  // The default page holds 2 rows of 4, so the ninth figure is alone on the second page.
  const names = Array.from({ length: 9 }, (_, index) => `figure ${index + 1}`);
  const view = await screen(
    <DataGrid>
      {names.map(name => (
        <Text key={name}>{name}</Text>
      ))}
    </DataGrid>,
  );
  await expect.element(view.getByText('figure 9')).not.toBeInViewport();
  await drag(view.getByText('figure 6'), { x: -200 });
  await expect.element(view.getByText('figure 9')).toBeInViewport();
});
