import { expect, test, vi } from 'vitest';
import { mergeStyles } from './mergeStyles';
import { getTransFormedStyle, getTransFormedThemeValue } from './resolve';
import { themes } from './sets';

test('every theme has a value for every token', () => {
  for (const theme of Object.values(themes)) expect(Object.keys(theme)).toHaveLength(85);
});

test.each<[string, unknown]>([
  ['$primary_color', '#0DAF52'],
  ['$font_size', 16],
  ['$primary_color|4D', '#0DAF524D'],
  ['$container_bg_color | b3', '#FFFFFFB3'],
  ['$text_color_revert | 0.8', '#FFFFFFCC'],
  ['$supplementary_colorThree| 0.02', '#5066A705'],
  ['$mask_color | 1', '#000000FF'],
  ['$h_spacing_lg', 16],
  ['transparent', 'transparent'],
  ['#12345678', '#12345678'],
])('%s stands for %s', (text, value) => {
  expect(getTransFormedThemeValue(themes.driver, text)).toBe(value);
});

test('a style keeps what names no token, and is resolved once for each theme', () => {
  const style = {
    color: '$text_color',
    width: '50%',
    transform: [{ scale: 2 }],
    fontSize: '$font_size',
  } as const;
  const resolved = getTransFormedStyle(themes.default, style);
  expect(resolved).toEqual({ color: '#333333', width: '50%', transform: style.transform, fontSize: 14 });
  expect(getTransFormedStyle(themes.default, style)).toBe(resolved);
  expect(getTransFormedStyle(themes.dark, style)?.color).toBe('#D9D9D9');
  const plain = { width: 10 };
  expect(getTransFormedStyle(themes.dark, plain)).toBe(plain);
  expect(getTransFormedStyle(themes.default, [style, [null, false, { fontSize: 1 }]])).toEqual({
    ...resolved,
    fontSize: 1,
  });
});

test('an unknown token leaves the other styles alone and is told once', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const style = getTransFormedStyle(themes.default, [
    { color: 'red' },
    { color: '$missing' },
    { color: '$missing' },
  ]);
  expect(style).toEqual({ color: 'red' });
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});

test("a caller's styles change single properties, and what is no style is ignored", () => {
  const styles = { title: { color: 'red', fontSize: 14 }, line: { height: 1 } };
  const overrides = {
    title: [{ color: 'blue' }, { fontWeight: 'bold' as const }],
    more: { width: 1 },
    onPress: () => {},
  };
  expect(mergeStyles(styles, overrides as never)).toEqual({
    title: { color: 'blue', fontSize: 14, fontWeight: 'bold' },
    line: { height: 1 },
    more: { width: 1 },
  });
});
