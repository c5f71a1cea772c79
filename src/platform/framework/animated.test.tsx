/*
 * Renders animations in a page and checks their effect on opacity: a timed sequence that must not
 * jump to its end, and a value driven by a scroll view. Both ask for the native driver, as phone
 * code does.
 */
import { Animated, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';

test('animations take their time and leave the console clean', async () => {
  const warned = vi.spyOn(console, 'warn');
  const shade = new Animated.Value(0);
  const view = await screen(<Animated.Text style={{ opacity: shade }}>text</Animated.Text>);
  await expect.element(view.getByText('text')).toHaveStyle({ opacity: '0' });
  const ended = new Promise(resolve =>
    Animated.sequence([
      Animated.delay(30),
      Animated.timing(shade, { toValue: 1, duration: 100, useNativeDriver: true }),
    ]).start(resolve),
  );
  // The delay of 30 ms runs first, so the text is still transparent right after the start. An
  // animation that skipped to its end would fail here.
  expect(view.getByText('text').element()).toHaveStyle({ opacity: '0' });
  expect(await ended).toEqual({ finished: true });
  await expect.element(view.getByText('text')).toHaveStyle({ opacity: '1' });
  expect(warned).not.toHaveBeenCalled();
});

test('a value follows a scroll view', async () => {
  const offset = new Animated.Value(0);
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    useNativeDriver: true,
  });
  const view = await screen(
    <Animated.ScrollView testID="list" onScroll={onScroll}>
      <Animated.Text style={{ opacity: offset.interpolate({ inputRange: [0, 100], outputRange: [1, 0] }) }}>
        title
      </Animated.Text>
      <View style={{ height: 2000 }} />
    </Animated.ScrollView>,
  );
  await expect.element(view.getByText('title')).toHaveStyle({ opacity: '1' });
  view.getByTestId('list').element().scrollTop = 50;
  // Scrolling to 50 in the range from 0 to 100 lies halfway between the opacities 1 and 0.
  await expect.element(view.getByText('title')).toHaveStyle({ opacity: '0.5' });
});
