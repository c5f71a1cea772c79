/** The first set of tokens, on a blue palette; a few controls still draw with it. */
export const Theme = {
  // Primary palette
  $primary_color: '#1890FF',
  $primary_color_1: '#E6F7FF',
  $primary_color_2: '#BAE7FF',
  $primary_color_3: '#91D5FF',
  $primary_color_4: '#69C0FF',
  $primary_color_5: '#40A9FF',
  $primary_color_6: '#096DD9',

  // Status colours
  $error_color: '#F5222D',
  $warning_color: '#FA541C',
  $success_color: '#52C41A',
  $waiting_color: '#FA8C16',

  // Status tints
  $sub_color: '#FFF1F0',
  $sub_color_1: '#FFF2E8',
  $sub_color_2: '#F6FFED',
  $sub_color_3: '#FFF7E6',

  // Text
  $text_color: '#262626',
  $text_color_revert: '#FFFFFF',
  $text_color_secondary: '#595959',
  $text_color_sub: '#8C8C8C',
  $text_color_disabled: '#BFBFBF',
  $text_color_hint: '#D9D9D9',

  // Surfaces and lines
  $container_bg_color: '#F5F5F5',
  $page_bg_color: '#FFFFFF',
  $mask_color: 'rgba(0, 0, 0, 0.65)',
  $icon_color: '#262626',
  $icon_color_sub: '#BFBFBF',
  $disabled_color: '#D9D9D9',
  $border_color: '#E5E5E5',

  // Spacing
  $h_spacing_xs: 3,
  $h_spacing_sm: 5,
  $h_spacing_md: 8,
  $h_spacing_lg: 15,
  $v_spacing_xs: 3,
  $v_spacing_sm: 6,
  $v_spacing_md: 9,
  $v_spacing_lg: 15,
  $v_spacing_xl: 21,

  // Font sizes
  $font_size_xxl: 56,
  $font_size_xl: 32,
  $font_size_lg: 24,
  $font_size_md: 18,
  $font_size_md_line_height: 24,
  $font_size: 16,
  $font_size_line_height: 22,
  $font_size_sm: 14,
  $font_size_sm_line_height: 20,
  $font_size_hint: 12,
  $font_size_hint_line_height: 16,
  $font_size_tag: 10,

  // Buttons
  $btn_height_lg: 44,
  $btn_height_md: 40,
  $btn_height_sm: 32,

  // Inputs, menus, bars
  $input_height_sm: 44,
  $input_height_lg: 48,
  $input_placeholder_text_color: '#D9D9D9',
  $drop_menu_trigger_height: 44,
  $slide_menu_item_height: 44,
  $picker_item_height: 44,
  $navbar_height: 44,

  // Switch
  $switch_btn_size: 36,
  $switch_padding: 2,
  $switch_disable_opacity: 0.5,
  $switch_close_bg_color: '#F5F5F5',
  $switch_open_bg_color: '#1890FF',
  $switch_close_border_color: '#E5E5E5',
  $switch_open_border_color: '#1890FF',
  $switch_btn_color: '#FFFFFF',

  // Tabs
  $tabs_default_icon_size: 14,
  $tabs_default_icon_margin: 4,
  $tabs_default_min_margin: 16,
  $tabs_horizontal_scroll_margin: 24,
  $tabs_unfold_item_width: 80,
  $tabs_unfold_item_height: 28,
  $tabs_unfold_item_vertical_margin: 16,
  $tabs_unfold_item_horizontal_margin: 8,
  $tabs_vertical_width: 112,
  $tabs_vertical_margin_left: 20,
  $tabs_vertical_margin_vertical: 12,
  $tabs_height: 44,
  $tabs_line_height: 3,

  // List
  $list_item_padding_horizontal: 16,
  $list_item_padding_vertical_sm: 12,
  $list_item_padding_vertical_lg: 13,

  // Tab bar
  $tab_bar_height: 50,

  // Carousel
  $carousel_width: 375,
  $carousel_height: 180,
  $carousel_dot_selected_color: '#ffffff',
  $carousel_dot_color: 'rgba(255, 255, 255, 0.4)',
  $carousel_dot_selected_width: 24,
  $carousel_dot_width: 12,
  $carousel_dot_height: 3,
  $carousel_margin: 8,
};

/**
 * The type is read off the object, so adding or dropping a token changes it for every user of
 * `Theme`, and the count of 92 in theme.test.tsx has to change too. Nothing is declared `as
 * const`, so the values widen: `$primary_color` is any string and `$btn_height_lg` any number,
 * which lets `ThemeProvider` take other colours and sizes. Its spread replaces whole values by
 * key: `{ $font_size: 18 }` leaves `$font_size_line_height` at 22, so tokens that belong together
 * must be given together. Type and value share one name, and one plain import brings both.
 */
export type Theme = typeof Theme;
