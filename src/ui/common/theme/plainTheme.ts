import { statusBarHeight } from '#/platform/screen';
import { colors } from './colors';

/** What the sales apps' controls are drawn with. A `ThemeProvider` gives those below it other values. */
export const theme = {
  // Texts
  $color_text_base: colors.ink,
  $color_text_secondary: colors.darkGrey,
  $color_text_third: colors.grey,
  $color_text_msg: colors.yellow,
  $color_reverse: colors.white,
  $color_hint: colors.hint,
  $color_icon_base: colors.lightGrey,

  // Borders
  $border_color_base: colors.silver,
  $border_color_secondary: colors.line,
  $border_width_sm: 0.5,
  $border_width_md: 1,
  $border_width_lg: 2,

  // Fills
  $fill_base: colors.white,
  $fill_msg: '#FFECC1',
  $fill_body: colors.ground,
  $fill_tap: colors.silver,
  $fill_mask: 'rgba(0, 0, 0, .4)',
  $fill_grey: '#f7f7f7',
  $fill_disabled: colors.grey,

  // Brand and states
  $global_base: colors.blue,
  $global_base_1: '#518FF8',
  $global_base_2: '#83ABFA',
  $global_base_3: '#ADC7FC',
  $global_base_4: colors.paleBlue,
  $global_important: '#F24724',
  $global_important_1: colors.orange,
  $global_important_2: colors.yellow,
  $global_msg: '#FFECC1',
  $global_descendant: '#2EC583',
  $global_success: '#25A97B',
  $global_error: colors.red,

  // Corners and spacing
  $radius_xs: 2,
  $radius_sm: 3,
  $radius_md: 5,
  $radius_lg: 7,
  $h_spacing_sm: 5,
  $h_spacing_md: 8,
  $h_spacing_lg: 16,
  $v_spacing_xs: 3,
  $v_spacing_sm: 6,
  $v_spacing_md: 9,
  $v_spacing_lg: 16,
  $v_spacing_xl: 21,

  // Font sizes
  $font_size_sm: 12,
  $font_size_base: 14,
  $font_size_md: 16,
  $font_size_lg: 18,
  $font_size_xl: 20,

  // Lists and icons
  $list_title_height: 30,
  $list_item_height_sm: 35,
  $list_item_height: 44,
  $icon_size_xxs: 15,
  $icon_size_xs: 18,
  $icon_size_sm: 21,
  $icon_size_md: 22,
  $icon_size_lg: 36,

  // Layers
  $toast_zindex: 1999,
  $action_sheet_zindex: 1000,
  $popup_zindex: 999,
  $modal_zindex: 999,

  $status_height: statusBarHeight,
};
