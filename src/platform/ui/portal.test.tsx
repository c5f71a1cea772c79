/*
 * Checks in a browser where popups land, in which order they are drawn and when they go. Popups
 * come in two ways, through `portal` from plain code and through `usePopup` from components, and
 * both end in the one list that the hosts draw from. The text of the window, joined in document
 * order, shows what lies over what, and it is polled because drawing may follow a change later.
 */
import { type ReactNode, useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { StackNavigator } from '../StackNavigator';
import { PopupCrash, PortalHost, portal, usePopup } from './portal';

/** What the window shows, the lowest first. */
const shows = (text: string) =>
  expect.poll(() => document.querySelector('[data-testid="window"]')?.textContent).toBe(text);

const Window = ({ children }: { children: ReactNode }) => (
  <View testID="window" style={{ flex: 1 }}>
    {children}
  </View>
);

function Shown({ children }: { children: ReactNode }) {
  usePopup(children);
  return null;
}

const Page = () => (
  <PortalHost>
    <Text>page</Text>
  </PortalHost>
);

/**
 * Set while `Modules` renders, so a test can open and close the upper module from outside.
 */
let setOpen = (_open: boolean) => {};
function Modules() {
  const [open, set] = useState(false);
  setOpen = set;
  return (
    <Window>
      <PortalHost>
        <PortalHost>
          <Text>lower</Text>
        </PortalHost>
      </PortalHost>
      {open && (
        <PortalHost>
          <Text>upper</Text>
        </PortalHost>
      )}
    </Window>
  );
}

/**
 * Each key typed renders this component, whose effect then hands the popup a new element through
 * `portal.update`.
 */
function Form() {
  const [text, setText] = useState('ad');
  usePopup(<TextInput testID="field" value={text} onChangeText={setText} />);
  return null;
}

test('popups of code and of components lie over the page in the order of their opening', async () => {
  await screen(
    <Window>
      <PortalHost>
        <Shown>
          <Text>one</Text>
        </Shown>
        <Text>page</Text>
      </PortalHost>
    </Window>,
  );
  await shows('pageone');
  const key = portal.mount(<Text>two</Text>);
  await shows('pageonetwo');
  // The key stays the same, so the popup keeps its place in the order and only its content
  // changes.
  portal.update(key, <Text>three</Text>);
  await shows('pageonethree');
  portal.unmount(key);
  await shows('pageone');
});

// The page has a navigation context, so its `PortalHost` draws just its children and never
// registers as a host.
test('a host inside a page leaves the popups to the one above all pages', async () => {
  const view = await screen(
    <PortalHost>
      <View testID="pages" style={{ flex: 1 }}>
        <StackNavigator routes={{ Page }} initialRoute="Page" />
      </View>
    </PortalHost>,
  );
  await expect.element(view.getByText('page')).toBeVisible();
  portal.mount(<Text>popup</Text>);
  await expect.element(view.getByText('popup')).toBeVisible();
  expect(view.getByTestId('pages').getByText('popup').query()).toBeNull();
});

test('a module opened over another gets the new popups and takes them along when it closes', async () => {
  await screen(<Modules />);
  await shows('lower');
  // Of the two nested hosts the inner one gets this, as `topHost` passes over a host that is
  // another's parent.
  portal.mount(<Text>A</Text>);
  setOpen(true);
  await shows('lowerAupper');
  portal.mount(<Text>B</Text>);
  await shows('lowerAupperB');
  // Unmounting the upper host removes the popups that belong to it: B goes, A stays with the lower
  // one.
  setOpen(false);
  await shows('lowerA');
  portal.mount(<Text>C</Text>);
  await shows('lowerAC');
});

function Broken(): ReactNode {
  throw new Error('drawing failed');
}

test('a popup that fails while drawing closes and is reported; pages and other popups stay', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const report = vi.fn();
  await screen(
    <Window>
      <PopupCrash value={report}>
        <PortalHost>
          <Text>page</Text>
        </PortalHost>
      </PopupCrash>
    </Window>,
  );
  // Opened before the broken one, to prove that its key still works after the other's crash.
  const key = portal.mount(<Text>one</Text>);
  portal.mount(<Broken />);
  await vi.waitFor(() => expect(report).toHaveBeenCalledOnce());
  expect(report.mock.calls[0]).toEqual([new Error('drawing failed'), expect.stringContaining('Broken')]);
  await shows('pageone');
  portal.update(key, <Text>two</Text>);
  await shows('pagetwo');
});

test('a text typed into the middle of a field in a popup stays in order', async () => {
  const view = await screen(
    <PortalHost>
      <Form />
    </PortalHost>,
  );
  const field = view.getByTestId('field');
  await field.click();
  // With the cursor between a and d, b gives "abd" and c "abcd". If the value came back to the
  // field too late, the cursor would jump to the end and c would give "abdc".
  (field.element() as HTMLInputElement).setSelectionRange(1, 1);
  await userEvent.keyboard('bc');
  await expect.element(field).toHaveValue('abcd');
});
