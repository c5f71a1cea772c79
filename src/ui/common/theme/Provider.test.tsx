/*
 * Checks how a theme reaches the components: through a provider, through the default when there is
 * none, and into properties other than `style`. The first test switches the theme while the page
 * is shown; the others render without a provider.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { useThemeNew } from '#/ui/base/theme/hooks';
import { screen } from '#dev/testing';
import { CStyleSheet, FastImage, FlatList, Text, TextInput, TouchableOpacity, View } from '../primitives';
import { Provider, useTheme, WithTheme, withTheme } from './Provider';
import { type Theme, themes } from './sets';

/**
 * Created once, outside of any component, so the names with `$` must be resolved when an element
 * is drawn; otherwise a later change of the theme couldn't show.
 */
const styles = CStyleSheet.create({
  box: { backgroundColor: '$container_bg_color', padding: 4 },
  title: { color: '$primary_color', fontSize: '$font_size' },
});

/**
 * Reads the theme through the other kit's hook, where the key has no `$`. It stands under the same
 * provider, which therefore has to feed both kits.
 */
function BaseKitControl() {
  return <Text style={{ color: useThemeNew().primary_color }}>base kit</Text>;
}

function Switch() {
  const { onThemeChange } = useTheme();
  return (
    <TouchableOpacity onPress={() => onThemeChange?.(themes.default)}>
      <Text>switch</Text>
    </TouchableOpacity>
  );
}

/**
 * The state's setter serves as `onThemeChange`: a press in `Switch` comes back here and redraws
 * everything with the new theme.
 */
function App() {
  const [theme, onThemeChange] = useState<Theme>(themes.driver);
  return (
    <Provider value={{ theme, onThemeChange }}>
      <View testID="box" style={styles.box}>
        <Text style={[styles.title, { fontWeight: 'bold' }]}>title</Text>
      </View>
      <BaseKitControl />
      <Switch />
    </Provider>
  );
}

test('a change of the theme recolours both kits', async () => {
  const view = await screen(<App />);
  const title = view.getByText('title');
  // The weight comes from the inline style and the rest from the sheet, so this also checks that a
  // style array is merged.
  await expect.element(title).toHaveStyle({ color: '#0DAF52', fontSize: '16px', fontWeight: '700' });
  await expect.element(view.getByText('base kit')).toHaveStyle({ color: '#0DAF52' });
  await view.getByText('switch').click();
  // The size drops from 16 to 14 along with the colour: the theme governs more than colours.
  await expect.element(title).toHaveStyle({ color: '#3072F6', fontSize: '14px' });
  await expect.element(view.getByText('base kit')).toHaveStyle({ color: '#3072F6' });
});

/**
 * `theme` is optional in the type so that `<Themed />` can be written without it; `withTheme`
 * fills it in.
 */
const Themed = withTheme(({ theme }: { theme?: Theme }) => <Text>{`hint ${theme?.$text_color_hint}`}</Text>);

test('without a provider everything has the default theme', async () => {
  const view = await screen(
    <>
      <WithTheme>{({ theme }) => <Text>{`primary ${theme.$primary_color}`}</Text>}</WithTheme>
      <Themed />
    </>,
  );
  await expect.element(view.getByText('primary #3072F6')).toBeVisible();
  await expect.element(view.getByText('hint #757575')).toBeVisible();
});

test('colours outside of the style are resolved too, and references reach the element', async () => {
  let field: { focus(): void } | null = null;
  const view = await screen(
    <>
      <TextInput
        ref={input => {
          // Keeps what the reference delivers; if `TextInput` didn't pass the reference on,
          // `field` would stay null and the call of `focus` below would throw.
          field = input;
        }}
        placeholder="name"
        placeholderTextColor="$error_color"
      />
      <FlatList
        testID="list"
        data={['row']}
        renderItem={({ item }) => <Text>{item}</Text>}
        contentContainerStyle={{ backgroundColor: '$page_bg_color' }}
      />
      <FastImage
        source={{ uri: 'data:,' }}
        style={{ width: 20, height: 20, borderRadius: '$borderRadius_m' }}
      >
        <Text>on the picture</Text>
      </FastImage>
    </>,
  );
  const input = view.getByPlaceholder('name');
  await expect.element(input).toBeVisible();
  // The placeholder's colour belongs to a pseudo-element, so the input's own style wouldn't show
  // it.
  expect(getComputedStyle(input.element(), '::placeholder').color).toBe('rgb(253, 97, 91)');
  (field as unknown as HTMLElement).focus();
  await expect.element(input).toHaveFocus();
  // The list's first child is its content container, which takes `contentContainerStyle`.
  const content = view.getByTestId('list').element().firstElementChild as Element;
  expect(getComputedStyle(content).backgroundColor).toBe('rgb(245, 245, 245)');
  await expect.element(view.getByText('on the picture')).toBeVisible();
});
