/*
 * Derives the look of a form row from the theme. Field resolves these styles together with the
 * caller's overrides and passes the result on to its title, so one override reaches both.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ThemeNew } from '../theme';

/**
 * The mark is placed against titleWrapper, which must stay relative and no wider than its text;
 * stretched, it would carry a mark on the right away from the title. The height is a minimum, so a
 * row can grow with its lines.
 */
export const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.input_min_h,
    paddingHorizontal: theme.input_padding_h,
    paddingVertical: theme.input_padding_v,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  prefixWrapper: { flexDirection: 'row', alignItems: 'center' } satisfies ViewStyle,
  prefixTextWrapper: { width: theme.prefix_text_wrapper_w } satisfies ViewStyle,
  titleWrapper: { alignSelf: 'flex-start', position: 'relative' } satisfies ViewStyle,
  titleStyle: {
    color: theme.text_color,
    fontSize: theme.font_size_md,
    lineHeight: theme.font_size_md_line_height,
  },
  requireMark: {
    position: 'absolute',
    color: theme.error_color,
    fontSize: theme.font_size_sm,
    lineHeight: theme.font_size_sm_line_height,
  } satisfies TextStyle,
  subTitleStyle: {
    marginTop: theme.sub_title_margin_t,
    color: theme.text_color_sub,
    fontSize: theme.font_size_hint,
    lineHeight: theme.font_size_hint_line_height,
  },
  errorTextStyle: {
    marginTop: theme.input_text_margin_t,
    marginLeft: theme.error_text_margin_l,
    color: theme.error_color,
    fontSize: theme.font_size_hint,
    lineHeight: theme.font_size_hint_line_height,
  },
  limitTextStyle: {
    textAlign: 'right',
    color: theme.text_color_sub,
    fontSize: theme.font_size_hint,
    lineHeight: theme.font_size_hint_line_height,
  } satisfies TextStyle,
});
