/*
 * Presses an item in a bar whose owner either takes over the new name or ignores it, and checks
 * the order of the calls and which item ends up active.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Tabbar, TabbarItem } from './Tabbar';

function Bar({ follow, tell }: { follow: boolean; tell: (what: string) => void }) {
  const [page, setPage] = useState('home');
  return (
    <Tabbar
      value={page}
      activeColor="red"
      onChange={name => {
        // Told in both cases; without `follow` the value stays 'home' and so must the active item.
        tell(name);
        if (follow) setPage(name);
      }}
    >
      <TabbarItem name="home" icon={active => <Text>{String(active)}</Text>}>
        Home
      </TabbarItem>
      <TabbarItem name="orders" icon="icon_file_outlined" onPress={() => tell('item')}>
        Orders
      </TabbarItem>
    </Tabbar>
  );
}

test.each([true, false])('a tab bar reports a press; whether its owner follows: %s', async follow => {
  const tell = vi.fn();
  const view = await screen(<Bar follow={follow} tell={tell} />);
  await expect.element(view.getByText('Home')).toHaveStyle({ color: 'red' });
  await view.getByText('Orders').click();
  // The item's own handler comes first, then the bar's.
  expect(tell.mock.calls.flat()).toEqual(['item', 'orders']);
  // The bar gets no `inactiveColor`, so the grey is the theme's.
  await expect.element(view.getByText('Orders')).toHaveStyle({ color: follow ? 'red' : '#8C8C8C' });
  // The icon of Home prints its `active`: "false" once the owner has moved on to Orders.
  await expect.element(view.getByText(String(!follow))).toBeVisible();
});
