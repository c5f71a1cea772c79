import { type ComponentProps, useState } from 'react';
import { FlatList, PanResponder, ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { drag, screen } from '#dev/testing';

const rows = (count: number) => Array.from({ length: count }, (_, index) => index);
const Rows = ({ onPress }: { onPress?: (row: number) => void }) =>
  rows(30).map(row => (
    <TouchableOpacity key={row} style={{ height: 50 }} onPress={() => onPress?.(row)}>
      <Text>{`row ${row}`}</Text>
    </TouchableOpacity>
  ));

const offsets = (calls: { mock: { calls: unknown[][] } }) =>
  calls.mock.calls.map(([event]) => {
    const { x, y } = (event as { nativeEvent: { contentOffset: { x: number; y: number } } }).nativeEvent
      .contentOffset;
    return x || y;
  });

test('a picker starts at its offset without a report, follows the mouse, snaps and reports once at rest', async () => {
  const settled = vi.fn();
  const began = vi.fn();
  const pressed = vi.fn();
  const view = await screen(
    <ScrollView
      style={{ height: 150, flexGrow: 0 }}
      contentOffset={{ x: 0, y: 200 }}
      snapToInterval={50}
      onScrollBeginDrag={began}
      onMomentumScrollEnd={settled}
    >
      <Rows onPress={pressed} />
    </ScrollView>,
  );
  await expect.element(view.getByText('row 4')).toBeVisible();
  await new Promise(resolve => setTimeout(resolve, 250));
  expect(settled).not.toHaveBeenCalled();

  await drag(view.getByText('row 5'), { y: -80 });
  await expect.poll(() => settled.mock.calls.length).toBe(1);
  expect(offsets(began)).toEqual([200]);
  expect(offsets(settled)[0] % 50).toBe(0);
  expect(offsets(settled)[0]).toBeGreaterThan(200);
  expect(pressed).not.toHaveBeenCalled();
});

test('a throw or the wheel turns one page; a jump without animation is no coming to rest', async () => {
  const settled = vi.fn();
  const scroller = { current: null as ScrollView | null };
  const view = await screen(
    <ScrollView ref={scroller} horizontal pagingEnabled onMomentumScrollEnd={settled}>
      {rows(5).map(page => (
        <View key={page} style={{ width: 375, height: 200 }}>
          <Text>{`page ${page}`}</Text>
        </View>
      ))}
    </ScrollView>,
  );
  await expect.element(view.getByText('page 1')).toBeInTheDocument();
  scroller.current?.scrollTo({ x: 375, animated: false });
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(settled).not.toHaveBeenCalled();
  await drag(view.getByText('page 1'), { x: -100 });
  await expect.poll(() => offsets(settled)).toEqual([750]);
  scroller.current?.scrollTo({ x: 0 });
  await expect.poll(() => offsets(settled)).toEqual([750, 0]);
  const wheel = new WheelEvent('wheel', { deltaY: 100, bubbles: true, cancelable: true });
  view.getByText('page 0').element().dispatchEvent(wheel);
  await expect.poll(() => offsets(settled)).toEqual([750, 0, 375]);
  // Called back before it has moved, it stays.
  scroller.current?.scrollTo({ x: 0 });
  scroller.current?.scrollTo({ x: 375 });
  await expect.poll(() => offsets(settled)).toEqual([750, 0, 375, 375]);
});

test('sticky children are counted without the missing ones', async () => {
  const view = await screen(
    <ScrollView testID="list" stickyHeaderIndices={[0]}>
      {null}
      <Text>title</Text>
      <Rows />
    </ScrollView>,
  );
  await expect.element(view.getByText('title')).toBeVisible();
  view.getByTestId('list').element().scrollTop = 500;
  await expect.poll(() => view.getByText('title').element().getBoundingClientRect().top).toBe(0);
});

function Refreshed({ onRefresh, ...props }: Partial<ComponentProps<typeof FlatList>>) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    onRefresh?.();
    setTimeout(() => setRefreshing(false), 300);
  };
  return (
    <FlatList
      data={rows(30)}
      keyExtractor={String}
      renderItem={({ item }) => <Text style={{ height: 50 }}>{`row ${item}`}</Text>}
      refreshing={refreshing}
      onRefresh={refresh}
      {...props}
    />
  );
}

test.for(['mouse', 'finger'] as const)('a long pull by %s at the top refreshes a list', async using => {
  const refreshed = vi.fn();
  const view = await screen(<Refreshed onRefresh={refreshed} />);
  await expect.element(view.getByText('row 4')).toBeVisible();
  await drag(view.getByText('row 4'), { y: 60 }, using);
  expect(refreshed).not.toHaveBeenCalled();
  await drag(view.getByText('row 4'), { y: 200 }, using);
  await expect.element(view.getByRole('progressbar')).toBeVisible();
  expect(refreshed).toHaveBeenCalledOnce();
  await expect.element(view.getByRole('progressbar')).not.toBeInTheDocument();
});

test('an empty list does not ask for its next page', async () => {
  const ended = vi.fn();
  const listOf = (count: number) => (
    <Refreshed data={rows(count)} ListEmptyComponent={<Text>nothing</Text>} onEndReached={ended} />
  );
  const empty = await screen(listOf(0));
  await expect.element(empty.getByText('nothing')).toBeVisible();
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(ended).not.toHaveBeenCalled();
  await screen(listOf(3));
  await expect.poll(() => ended.mock.calls.length).toBe(1);
});

test('nothing scrolls while a gesture of the page holds the finger, and its end is no press', async () => {
  const pressed = vi.fn();
  const moved = vi.fn();
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: () => true,
    onPanResponderMove: (_event, gesture) => moved(gesture.dy),
  });
  const view = await screen(
    <ScrollView testID="list">
      <View {...panHandlers}>
        <Rows onPress={pressed} />
      </View>
    </ScrollView>,
  );
  await expect.element(view.getByText('row 6')).toBeVisible();
  await drag(view.getByText('row 6'), { y: -120 });
  expect(moved.mock.lastCall?.[0]).toBeLessThan(-90);
  expect(view.getByTestId('list').element().scrollTop).toBe(0);
  expect(pressed).not.toHaveBeenCalled();
  await view.getByText('row 6').click();
  expect(pressed).toHaveBeenCalledWith(6);
});

test('a list draws its next rows also while the browser has no idle moment', async () => {
  let frame = requestAnimationFrame(function work() {
    const begin = performance.now();
    while (performance.now() - begin < 40);
    frame = requestAnimationFrame(work);
  });
  onTestFinished(() => cancelAnimationFrame(frame));
  const view = await screen(
    <Refreshed renderItem={({ item }) => <Text style={{ height: 100 }}>{`row ${item}`}</Text>} />,
  );
  await expect.element(view.getByText('row 9')).toBeInTheDocument();
  await expect.element(view.getByText('row 20')).toBeInTheDocument();
});
