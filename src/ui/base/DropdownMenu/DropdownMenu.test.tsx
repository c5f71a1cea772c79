/*
 * Runs a bar with two menus in a browser and follows which panel is open after presses on entries,
 * options and the mask. The state lives in a small host component, so a choice comes back as a new
 * value, as it would in a page. One choice also removes the second menu, which tests that a menu
 * signs off when it unmounts.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { PortalHost } from '../popup/portal';
import { DropdownItem } from './DropdownItem';
import { DropdownMenu } from './DropdownMenu';

const optionsOf = (...labels: string[]) => labels.map(label => ({ label, value: label }));

function Menus() {
  const [sort, setSort] = useState<string>();
  const [place, setPlace] = useState('north');
  return (
    <PortalHost>
      <View style={{ height: 44, marginTop: 100 }}>
        <DropdownMenu>
          <DropdownItem
            title="sort"
            options={optionsOf('newest', 'nearest')}
            value={sort}
            onChange={setSort}
          />
          {sort !== 'nearest' && (
            <DropdownItem options={optionsOf('north', 'south')} value={place} onChange={setPlace} />
          )}
        </DropdownMenu>
      </View>
    </PortalHost>
  );
}

test('one menu at a time comes down from the bar, and a choice or a press beside it closes it', async () => {
  const view = await screen(<Menus />);
  // Locators search the page anew at each use, so they can be made before their texts exist.
  const [newest, south] = [view.getByText('newest'), view.getByText('south')];
  await view.getByText('sort').click();
  await expect.element(newest).toBeVisible();
  await view.getByText('north').click();
  await expect.element(newest).not.toBeInTheDocument();
  // The bar ends at 100 + 44 = 144, and 66 further down lies the second option. Polling gives the
  // sliding panel time to arrive.
  await expect.poll(() => document.elementFromPoint(30, 144 + 66)?.textContent).toBe('south');
  await south.click();
  await expect.element(view.getByText('north')).not.toBeInTheDocument();
  await expect.element(south).toBeVisible();

  await view.getByText('sort').click();
  await expect.element(newest).toBeVisible();
  await userEvent.click(document.body, { position: { x: 100, y: 700 } });
  await expect.element(newest).not.toBeInTheDocument();

  // The other menu goes with this choice; those that are left still open.
  await view.getByText('sort').click();
  // From here on the entry shows this label instead of its title.
  await view.getByText('nearest').click();
  await expect.element(newest).not.toBeInTheDocument();
  await view.getByText('nearest').click();
  await expect.element(newest).toBeVisible();
});
