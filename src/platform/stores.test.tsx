/*
 * Follows a value from a MobX store through `Provider` and `inject` into a page's text, and back
 * again after the store has changed.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { Component } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { inject, Provider } from './stores';

interface Injected {
  counter: { count: number };
}

class CountPage extends Component<Injected> {
  override render() {
    return <Text>{`已核${this.props.counter.count}件`}</Text>;
  }
}

test('a page is drawn anew when a store that it reads changes', async () => {
  const Page = inject<Injected>('counter')(CountPage);
  const counter = makeAutoObservable({ count: 1 });
  const page = await screen(
    <Provider counter={counter}>
      <Page />
    </Provider>,
  );
  await expect.element(page.getByText('已核1件')).toBeVisible();
  // Nothing draws the tree again from outside, so the new text can come only from the observer
  // that `inject` puts around the page.
  runInAction(() => counter.count++);
  await expect.element(page.getByText('已核2件')).toBeVisible();
});
