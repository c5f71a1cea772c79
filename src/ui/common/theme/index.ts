export { mergeStyles, type NamedStyles, type StyleOverrides } from './mergeStyles';
export {
  getCommonTheme,
  Provider,
  type ProviderValue,
  resolveProviderValue,
  useStyles,
  useTheme,
  WithTheme,
  withTheme,
} from './Provider';
export {
  getTransFormedStyle,
  getTransFormedThemeValue,
  getTransformedStyles,
  type ImageStyle,
  type PlainStyle,
  type PlainStyles,
  type TextStyle,
  type ThemeStyle,
  type Token,
  type ViewStyle,
} from './resolve';
export * from './sets';
export { withDefaults } from './withDefaults';
export { type WithTokens, withTokens } from './withTokens';
