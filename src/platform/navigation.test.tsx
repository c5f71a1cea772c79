/*
 * Drives a mounted StackNavigator the way pages do and compares the stack, read through its ref,
 * with what is on screen. Small pages draw their name and mark and hand their navigation to the
 * tests through one shared variable. A test therefore waits for a page's text before it moves on,
 * and keeps the handle of a page that is about to be covered.
 */
import { createRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { emit } from './events';
import { ANSWER, type Answers, type Navigator, type PageProps } from './navigation';
import { StackNavigator } from './StackNavigator';

const pages: Record<string, React.ComponentType<PageProps>> = {};
/**
 * Belongs to whichever page rendered last, which after a push is the new page only once it has
 * been drawn.
 */
let top: PageProps['navigation'];
for (const name of ['First', 'Second', 'Third']) {
  pages[name] = ({ navigation }) => {
    top = navigation;
    return (
      <View style={{ flex: 1 }}>
        <Text>{`page ${name} ${navigation.state.params?.mark ?? ''}`}</Text>
      </View>
    );
  };
}

test('pushes pages with their parameters and goes back from a key', async () => {
  const ref = createRef<Navigator>();
  const left: unknown[] = [];
  const view = await screen(
    <StackNavigator
      ref={ref}
      routes={pages}
      initialRoute="First"
      initialParams={{ mark: 1 }}
      onStateChange={previous => left.push(previous?.routes.at(-1)?.routeName)}
    />,
  );
  await expect.element(view.getByText('page First 1')).toBeVisible();
  // A page is drawn before its navigator knows where the first move leads away from.
  await expect.poll(() => ref.current?.state).toBeDefined();
  // A function must get through as a parameter too. It is drawn as its source text, so the next
  // line looks for the page's name alone.
  top.push('Second', { mark: () => 2 });
  await expect.element(view.getByText('page Second')).toBeVisible();
  const second = top.state.key;
  top.push('Third');
  await expect.element(view.getByText('page Third')).toBeVisible();
  expect(ref.current?.state?.routes.map(route => route.routeName)).toEqual(['First', 'Second', 'Third']);
  // The key is that of the middle page: Second closes together with Third above it, and one of
  // three pages is left.
  expect(ref.current?.goBack(second)).toBe(true);
  await expect.element(view.getByText('page Third')).not.toBeInTheDocument();
  expect(ref.current?.state?.routes.map(route => route.routeName)).toEqual(['First']);
  // Three changes, each telling the page on top before it: First and Second at the pushes, Third
  // at the way back, though that closed two pages at once.
  await expect.poll(() => left).toEqual(['First', 'Second', 'Third']);
});

const Long = () => (
  <ScrollView testID="long">
    <View style={{ height: 5000 }} />
  </ScrollView>
);

test('a page that fills the window scrolls within it', async () => {
  // Gives the page a bounded height to fill; without it, nothing would limit the 5000 high
  // content.
  document.body.style.cssText = 'margin:0;height:100vh';
  onTestFinished(() => void document.body.removeAttribute('style'));
  const view = await screen(<StackNavigator routes={{ Long }} initialRoute="Long" />);
  // A list that grew with its content would measure 5000 here and have nothing to scroll.
  await expect.poll(() => view.getByTestId('long').element().clientHeight).toBe(window.innerHeight);
});

const shownPages = (navigator: Navigator | null) => navigator?.state?.routes.map(route => route.routeName);

test('goes back to an open page only when it shows the same record', async () => {
  const ref = createRef<Navigator>();
  const view = await screen(
    <StackNavigator ref={ref} routes={pages} initialRoute="First" initialParams={{ mark: 1 }} />,
  );
  await expect.element(view.getByText('page First 1')).toBeVisible();
  const open = async (name: string, mark: number) => {
    top.push(name, { mark });
    await expect.element(view.getByText(`page ${name} ${mark}`)).toBeVisible();
    // Read after the page is visible, so the caller gets the handle of this page and not of the
    // one below.
    return top;
  };
  const second = await open('Second', 2);
  await open('Third', 3);
  // Second is open with mark 2, not 1, so there is no way back and all three pages stay.
  expect([top.backTo('Second', { mark: 1 }), shownPages(ref.current)?.length]).toEqual([false, 3]);
  // The text '2' and the number 2 name the same record, so this closes Third instead of opening
  // another Second.
  top.navigate('Second', { mark: '2' });
  expect(shownPages(ref.current)).toEqual(['First', 'Second']);
  await open('Third', 3);
  // A covered page may lead back to itself.
  second.backTo('Second');
  expect(shownPages(ref.current)).toEqual(['First', 'Second']);
  // The open First has mark 1, so asking for 4 pushes a second First on top.
  second.navigate('First', { mark: 4 });
  expect(shownPages(ref.current)).toEqual(['First', 'Second', 'First']);

  // A page that was closed moves nothing any more.
  expect(ref.current?.goBack(second.state.key)).toBe(true);
  second.replace('Third');
  second.remove(() => expect.unreachable());
  // Both give true although nothing moves: false from goBack would tell the caller to close the
  // module.
  expect([second.goBack(), second.backTo('First'), shownPages(ref.current)]).toEqual([true, true, ['First']]);
});

test('a page whose work is done leaves the stack, whatever has been opened over it', async () => {
  const ref = createRef<Navigator>();
  const view = await screen(<StackNavigator ref={ref} routes={pages} initialRoute="First" />);
  await expect.element(view.getByText('page First')).toBeVisible();
  top.push('Second');
  await expect.element(view.getByText('page Second')).toBeVisible();
  const form = top;
  form.push('Third');
  await expect.element(view.getByText('page Third')).toBeVisible();
  const above = top;
  // The form lies under Third. The First at the bottom has no mark and so counts as another
  // record: a new First takes the form's place, and Third stays on top.
  form.replace('First', { mark: 'sent' });
  expect(shownPages(ref.current)).toEqual(['First', 'First', 'Third']);
  above.goBack();
  await expect.element(view.getByText('page First sent')).toBeVisible();
  const result = top;
  result.push('Third');
  await expect.element(view.getByText('page Third')).toBeVisible();
  // The callback would close the module; it must not run while other pages remain.
  result.remove(() => expect.unreachable());
  expect(shownPages(ref.current)).toEqual(['First', 'Third']);
});

test('hands a choice to the page that asked, and nothing when it was left without one', async () => {
  const view = await screen(<StackNavigator routes={pages} initialRoute="First" />);
  await expect.element(view.getByText('page First')).toBeVisible();
  const asking = top;
  const ask = async () => {
    const answer = asking.ask('Second');
    // The asking page stays mounted below, so the chooser's handle is there only once the route
    // name has changed.
    await vi.waitFor(() => expect(top.state.routeName).toBe('Second'));
    return { answer, chooser: top };
  };
  const first = await ask();
  (first.chooser.state.params as Answers<string>)[ANSWER]?.('goods');
  // Closing without a choice answers with nothing, but a promise keeps its first value, so 'goods'
  // stands.
  first.chooser.goBack();
  expect(await first.answer).toBe('goods');
  const second = await ask();
  second.chooser.goBack();
  expect(await second.answer).toBeUndefined();

  // A form that is left while it sends something is done only afterwards.
  const third = await ask();
  let store = () => {};
  const sent = new Promise<'stored'>(resolve => {
    store = () => resolve('stored');
  });
  // Announces work that is still pending, before the page closes.
  emit('SENDING', sent);
  third.chooser.goBack();
  await expect.element(view.getByText('page Second')).not.toBeInTheDocument();
  store();
  await sent;
  // This comes after the page has gone. Had closing already answered with nothing, 'stored' would
  // be too late to count.
  (third.chooser.state.params as Answers<string>)[ANSWER]?.('stored');
  expect(await third.answer).toBe('stored');
});
