import { expect, test } from 'vitest';
import { type ServerTab, tabs } from './tabSets';

const icon = { selected_x2: '', selected_x3: '', default_x2: '', default_x3: '' };

test.each([
  [[], ['HomePage', 'Mine']],
  [
    ['Mine', 'HomePageNew', 'Team'],
    ['Mine', 'HomePageNew'],
  ],
  [
    ['HomePageNew', 'HomePage', 'Mine'],
    ['HomePage', 'Mine'],
  ],
  [['Team'], ['HomePage', 'Mine']],
])('of the tabs %j that the gateway names, %j show', (fronts, shown) => {
  const pages = ['HomePage', 'HomePageNew', 'Mine', 'Team'];
  const icons: ServerTab[] = fronts.map(front => ({ front, icon }));
  const found = tabs('BBottomTabNavigator', name => pages.includes(name), icons);
  expect(found.map(({ name }) => name)).toEqual(shown);
});
