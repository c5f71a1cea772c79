/*
 * Puts the tabs into a stack beside a page that can lie above them, then moves between the two.
 * `Page` serves as both tabs and as the page above, and leaves its navigation in `top` whenever it
 * is drawn; the tests steer through that.
 */
import { createRef } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import type { Navigator, PageProps } from './navigation';
import { tellVisible } from './openModules';
import { StackNavigator } from './StackNavigator';
import { TabNavigator } from './tabs';

let top: PageProps['navigation'];

function Page({ navigation }: PageProps) {
  top = navigation;
  return <Text>{`page ${navigation.state.routeName} ${navigation.state.params?.mark ?? ''}`}</Text>;
}

const tabs = ['Home', 'Mine'].map(name => ({ name, label: name, Page, renderIcon: () => null }));
const Tabs = (props: PageProps) => (
  <TabNavigator {...props} tabs={tabs} frame={({ children }) => children} bottomInset={0} />
);

test('a page above the tabs leads back to one of them', async () => {
  const view = await screen(<StackNavigator routes={{ Tabs, Above: Page }} initialRoute="Tabs" />);
  await expect.element(view.getByText('page Home')).toBeVisible();
  top.push('Above');
  await expect.element(view.getByText('page Above')).toBeVisible();
  // `Mine` is no route of the stack but one of the tabs below, so `Above` has to close and the
  // parameters have to reach the tab.
  top.navigate('Mine', { mark: 7 });
  await expect.element(view.getByText('page Mine 7')).toBeVisible();
  await expect.element(view.getByText('page Above')).not.toBeInTheDocument();
});

test('a tab that a page above leads back to is still the same page, which knows that it was away', async () => {
  const ref = createRef<Navigator>();
  const view = await screen(<StackNavigator ref={ref} routes={{ Tabs, Above: Page }} initialRoute="Tabs" />);
  await expect.element(view.getByText('page Home')).toBeVisible();
  // Written straight onto the route, as a mark that would be lost if the tab were made anew.
  top.state.params = { pageTracer: {} };
  top.push('Above');
  await expect.element(view.getByText('page Above')).toBeVisible();
  const above = top;
  above.navigate('Home');
  await expect.element(view.getByText('page Above')).not.toBeInTheDocument();
  // Drawing `Home` again would have replaced `top`, so this shows that the tab came back without
  // being drawn.
  expect(top).toBe(above);
  expect(ref.current?.state?.routes[0].routes?.[0].params).toEqual({ pageTracer: {} });
});

test('a tab hears that it shows again, also after the host has covered it without a word', async () => {
  const view = await screen(<StackNavigator routes={{ Tabs, Above: Page }} initialRoute="Tabs" />);
  await expect.element(view.getByText('page Home')).toBeVisible();
  const shown = vi.fn();
  top.addListener('focus', shown);
  // The next call has to be a repeat: a tab passes on a second focus only if it and its holder
  // already show.
  await expect.poll(() => shown.mock.calls.length).toBe(1);
  tellVisible('focus');
  expect(shown).toHaveBeenCalledTimes(2);
  top.push('Above');
  await expect.element(view.getByText('page Above')).toBeVisible();
  // The tab is covered by `Above`, so this focus must not reach it.
  tellVisible('focus');
  expect(shown).toHaveBeenCalledTimes(2);
  top.goBack();
  await expect.poll(() => shown.mock.calls.length).toBe(3);
});
