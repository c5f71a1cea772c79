/*
 * Turns the theme into the named styles of a row or a column of steps. `Steps` hands
 * `createStyles` to `useStyleNew` together with the caller's overrides and takes its wrapper,
 * cells and lines from the result. Titles and subtitles come in a plain and an active variant,
 * built by spreading a few shared text fragments and adding a colour.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ThemeNew } from '../theme';
import type { StyleOverrides } from '../theme/mergeStyles';

/** Of the steps and of each step in them. */
export const createStyles = (theme: ThemeNew) => {
  // Font size and line height are spread as a pair, so a text that changes its size changes its
  // line height with it.
  const hint = { fontSize: theme.font_size_hint, lineHeight: theme.font_size_hint_line_height };
  const tag = { fontSize: theme.font_size_tag, lineHeight: theme.font_size_tag_line_height };
  const small = { fontSize: theme.font_size_sm, lineHeight: theme.font_size_sm_line_height };
  const base = { fontSize: theme.font_size, lineHeight: theme.font_size_line_height };
  // `satisfies` keeps the type at the literal 'center'; a plain object would widen it to string
  // and no longer fit a text style once spread.
  const centred = { textAlign: 'center' } satisfies TextStyle;
  const bold = { fontWeight: 'bold' } satisfies TextStyle;
  // In a row the active title differs by colour alone. In a column it also grows from `small` to
  // `base`, so a step may change its height when it becomes active.
  return {
    // Else the lines lie behind what the steps stand on.
    wrapper: { zIndex: 0 },
    stepsChildrenWrapper: { position: 'relative' } satisfies ViewStyle,
    stepLine: { position: 'absolute', zIndex: -10 } satisfies ViewStyle,
    stepWrapperHor: {
      alignItems: 'center',
      width: '100%',
      paddingHorizontal: theme.steps_hor_padding_horizontal,
    } satisfies ViewStyle,
    stepWrapperVer: { flexDirection: 'row', flex: 1, paddingBottom: 20 } satisfies ViewStyle,
    stepDotWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
    } satisfies ViewStyle,
    stepTitle: { ...hint, ...bold, ...centred, color: theme.text_color_sub },
    stepTitleActive: { ...hint, ...bold, ...centred, color: theme.text_color },
    stepSubTitle: { ...tag, ...centred, color: theme.text_color_forbidden },
    stepSubTitleActive: { ...tag, ...centred, color: theme.text_color_secondary },
    dotText: {
      color: theme.text_color_revert,
      fontSize: theme.font_size_hint,
      textAlign: 'center',
      textAlignVertical: 'center',
    } satisfies TextStyle,
    verticalDotWrapper: {
      marginHorizontal: theme.vertical_center_margin,
      alignItems: 'center',
      justifyContent: 'center',
    } satisfies ViewStyle,
    stepTitleVertical: { ...small, ...bold, color: theme.text_color_sub },
    stepTitleVerticalActive: { ...base, ...bold, color: theme.text_color },
    stepSubTitleVertical: { ...small, marginTop: 4, color: theme.text_color_sub },
    stepSubTitleVerticalActive: { ...small, marginTop: 4, color: theme.text_color },
    stepLeftLayoutTitle: { fontSize: theme.font_size_tag, color: theme.text_color_sub },
    stepLeftLayoutTitleActive: { fontSize: theme.font_size_tag, color: theme.text_color },
  };
};

/**
 * Follows the keys returned above: renaming a style there also changes what callers can pass as
 * `styles`.
 */
export type StepsStyles = StyleOverrides<ReturnType<typeof createStyles>>;
