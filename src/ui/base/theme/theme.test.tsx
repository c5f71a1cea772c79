/*
 * Checks the token tables, the merging of styles and the hooks, the latter two through small
 * components drawn on a real screen. The components below exist because hooks run only inside a
 * drawing; they show results as text and colour or push them to a shared list.
 */
import { useState } from 'react';
import { Animated, Text, type ViewStyle } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { PortalHost } from '../popup/portal';
import { Theme, ThemeNew, WithTheme } from '.';
import {
  useAnimate,
  useDebounce,
  usePortal,
  usePrevProps,
  useStyleNew,
  useThemeNew,
  useUpdate,
} from './hooks';
import { mergeStyles } from './mergeStyles';

// The counts are exact, so a token added or removed on purpose needs its number changed here.
test('both token sets are complete', () => {
  expect(Object.keys(Theme)).toHaveLength(92);
  expect(Object.keys(ThemeNew)).toHaveLength(208);
  expect(ThemeNew.popup_mask_color).toBe('rgba(0, 0, 0, 0.75)');
});

test('overrides are merged key by key, and animated values are taken as they are', () => {
  const opacity = new Animated.Value(0);
  const styles = { wrapper: { height: 10, width: 20, transform: [{ scale: 2 }] }, text: { color: 'red' } };
  const overrides = {
    wrapper: { height: 30, opacity, transform: [{ rotate: '1deg' }] } as unknown as ViewStyle,
    text: undefined,
  };
  const merged = mergeStyles(styles, overrides);
  expect(merged).toEqual({
    wrapper: { height: 30, width: 20, opacity, transform: [{ scale: 2 }, { rotate: '1deg' }] },
    text: { color: 'red' },
  });
  // `toEqual` would accept an equal copy; `toBe` proves it is the same object, which an animation
  // must keep driving.
  expect((merged.wrapper as unknown as { opacity: unknown }).opacity).toBe(opacity);
  // The base must stay untouched, since controls of one kind share it.
  expect(styles.wrapper.height).toBe(10);
});

function Themed() {
  const { primary_color, text_color } = useThemeNew();
  const styles = useStyleNew(theme => ({ wrapper: { color: theme.primary_color } }));
  return <Text style={styles.wrapper}>{`${primary_color} ${text_color}`}</Text>;
}

function ThemedPopup() {
  return usePortal(<Themed />);
}

test('a popup is drawn in the theme of the place that opened it', async () => {
  const view = await screen(
    <PortalHost>
      <WithTheme value={{ primary_color: '#FF9600' }}>
        <ThemedPopup />
      </WithTheme>
    </PortalHost>,
  );
  // The host sits outside `WithTheme`, so the first colour arrives only because `usePortal`
  // provides the caller's theme again; the second is the default.
  await expect.element(view.getByText('#FF9600 #262626')).toHaveStyle({ color: '#FF9600' });
});

const seen: unknown[] = [];

function Hooked() {
  const [count, setCount] = useState(0);
  const previous = usePrevProps(count);
  useUpdate(() => seen.push(`update ${previous} ${count}`), [count]);
  const report = useDebounce((value: number) => seen.push(`debounced ${value}`), 50);
  const { animateValue, toggle } = useAnimate('fade', 1000);
  const interrupt = async () => {
    // Starting the closing animation on the same value cuts this one short, which settles its
    // promise long before 1000 ms.
    const opened = toggle(true).then(() => seen.push('opened'));
    await Promise.all([opened, toggle(false).then(() => seen.push('closed'))]);
    animateValue.current.stopAnimation(value => seen.push(value));
  };
  const press = () => {
    setCount(count + 1);
    for (const value of [1, 2, 3]) report(value);
    interrupt();
  };
  return <Text onPress={press}>press</Text>;
}

test('hooks follow changes, wait for a pause and settle when an animation is cut short', async () => {
  const view = await screen(<Hooked />);
  await view.getByText('press').click();
  await expect.poll(() => seen).toHaveLength(5);
  // The first drawing adds no update, three reports within 50 ms leave only the last, and the
  // value ends at 0.
  expect(seen).toEqual(['update 0 1', 'opened', 'debounced 3', 'closed', 0]);
});
