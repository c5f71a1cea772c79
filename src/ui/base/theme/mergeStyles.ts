import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

/** A caller's changes to a control's named styles. */
export type StyleOverrides<Styles> = { [Name in keyof Styles]?: ViewStyle | TextStyle | ImageStyle };

type Plain = Record<string, unknown>;

/** Animated values and elements are records too, but breaking them up would break them. */
function isPlain(value: unknown): value is Plain {
  if (typeof value !== 'object' || value === null || '$$typeof' in value) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

function merge(base: unknown, override: unknown): unknown {
  if (Array.isArray(base) && Array.isArray(override)) return [...base, ...override];
  if (!isPlain(override)) return override;
  const merged: Plain = isPlain(base) ? { ...base } : {};
  for (const [key, value] of Object.entries(override)) {
    if (value !== undefined) merged[key] = merge(merged[key], value);
  }
  return merged;
}

/** Lays the overrides over the styles, key by key at every depth; lists are joined, what is undefined changes nothing. */
export const mergeStyles = <Styles extends object>(styles: Styles, overrides?: StyleOverrides<Styles>) =>
  overrides ? (merge(styles, overrides) as Styles) : styles;
