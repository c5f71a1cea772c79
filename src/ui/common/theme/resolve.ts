import type * as Framework from 'react-native';
import { type StyleProp, StyleSheet } from 'react-native';
import { remembered } from '#/platform/remembered';
import { appPalette } from './palette';
import type { Theme } from './sets';

/** A theme value by its name; a colour also with an alpha: "$primary_color | 4D" or "$primary_color | 0.3". */
export type Token = `$${string}`;

type WithTokens<Style> = { [Name in keyof Style]: Style[Name] | Token };
export type ViewStyle = WithTokens<Framework.ViewStyle>;
export type TextStyle = WithTokens<Framework.TextStyle>;
export type ImageStyle = WithTokens<Framework.ImageStyle>;
export type ThemeStyle = ViewStyle | TextStyle | ImageStyle;

/** What the framework's elements take, whatever their kind. */
export type PlainStyle = Framework.TextStyle & Framework.ImageStyle;

export type PlainStyles<Styles> = { [Name in keyof Styles]: PlainStyle };

const missing = new Set<string>();

/** Pages also name variables that only the sales palette has. */
function find(theme: Theme, token: string) {
  const value = theme[token as keyof Theme] ?? appPalette[token as keyof typeof appPalette];
  if (value === undefined && !missing.has(token)) {
    missing.add(token);
    console.warn(`No theme has the value ${token}.`);
  }
  return value;
}

/** The alpha as two hexadecimal digits or as a fraction. */
function withAlpha(colour: string, alpha: string) {
  if (!colour.startsWith('#')) return colour;
  const isByte = /^[\da-f]{2}$/i.test(alpha);
  const byte = isByte ? alpha : Math.round(Number(alpha) * 255).toString(16);
  return colour.slice(0, 7) + byte.toUpperCase().padStart(2, '0');
}

const isToken = (value: unknown): value is Token => typeof value === 'string' && value.startsWith('$');

function lookUp(theme: Theme, text: Token) {
  const [token, alpha] = text.split('|');
  const value = find(theme, token.trim());
  return alpha && value !== undefined ? withAlpha(String(value), alpha.trim()) : value;
}

/** The value that a token stands for; anything else unchanged. */
export function getTransFormedThemeValue<Value>(theme: Theme, value: Value) {
  return isToken(value) ? (lookUp(theme, value) as Value) : value;
}

function replaceTokens(theme: Theme, style: ThemeStyle) {
  const entries = Object.entries(style);
  if (!entries.some(([, value]) => isToken(value))) return style as PlainStyle;
  const resolved: Record<string, unknown> = {};
  for (const [name, value] of entries) {
    const plain = isToken(value) ? lookUp(theme, value) : value;
    // A name without a value would hide what other styles say.
    if (plain !== undefined || value === undefined) resolved[name] = plain;
  }
  return resolved as PlainStyle;
}

/** Every page draws hundreds of styles again and again, nearly always the same ones. */
const stylesIn = remembered((theme: Theme) => remembered((style: ThemeStyle) => replaceTokens(theme, style)));

/** A style, or a list of them laid over each other, as one style without tokens. */
export function getTransFormedStyle(theme: Theme, style: StyleProp<ThemeStyle>): PlainStyle | undefined {
  if (!style || typeof style !== 'object') return undefined;
  if (!Array.isArray(style)) return stylesIn(theme)(style as ThemeStyle);
  return StyleSheet.flatten((style as StyleProp<ThemeStyle>[]).map(part => getTransFormedStyle(theme, part)));
}

type NamedStyles = Record<string, StyleProp<ThemeStyle>>;

export function getTransformedStyles<Styles extends NamedStyles>(theme: Theme, styles?: Styles) {
  const resolved = Object.entries(styles ?? {}).map(([name, style]) => [
    name,
    getTransFormedStyle(theme, style),
  ]);
  return Object.fromEntries(resolved) as PlainStyles<Styles>;
}
