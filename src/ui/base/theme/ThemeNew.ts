/*
 * Builds one flat table of colours and sizes when the module loads. Translucent colours are
 * computed there and then by `hexToRgba`, so `('#000000', 0.75)` is stored as the string `rgba(0,
 * 0, 0, 0.75)`. The table is the default of `ThemeContextNew`, which controls outside a
 * `WithTheme` receive, and the base that `WithTheme` copies before it lays a caller's values on
 * top. `useStyleNew` then hands the resulting tokens to a control's style factory. All keys sit at
 * one level because that copy is shallow: a nested group would be replaced as a whole, not merged.
 */
import type { DimensionValue } from 'react-native';
import { hexToRgba } from '../utils';

/** The tokens that nearly every control draws with. A provider lays a caller's values over them. */
export const ThemeNew = {
  // Colours
  primary_color: '#15BB5C',
  supplementary_colorOne: '#FF5C00',
  supplementary_colorTwo: '#55A6EB',
  supplementary_colorThere: '#FF9D21',
  supplementary_colorFour: '',
  error_color: '#F45E33',
  warning_color: '#F45E33',
  success_color: '#00A64B',
  important_color: '#00A64B',
  waiting_color: '#FF9600',
  text_color: '#262626',
  text_color_revert: '#FFFFFF',
  text_color_secondary: '#595959',
  text_color_secondary_revert: hexToRgba('#FFFFFF', 0.6),
  text_color_sub: '#8C8C8C',
  text_color_sub_revert: hexToRgba('#FFFFFF', 0.4),
  text_color_forbidden: '#BFBFBF',
  text_color_hint: '#D9D9D9',
  page_bg_color: '#F5F5F5',
  container_bg_color: '#FFFFFF',
  mask_color: hexToRgba('#000000', 0.6),
  popup_mask_color: hexToRgba('#000000', 0.75),
  border_color: '#F5F5F5',

  // Fonts
  font_size_xxl: 32,
  font_size_xxl_line_height: 40,
  font_size_xl: 18,
  font_size_xl_line_height: 26,
  font_size_lg: 0,
  font_size_lg_line_height: 0,
  font_size_md: 16,
  font_size_md_line_height: 24,
  font_size: 14,
  font_size_line_height: 20,
  font_size_sm: 14,
  font_size_sm_line_height: 20,
  font_size_hint: 12,
  font_size_hint_line_height: 16,
  font_size_tag: 11,
  font_size_tag_line_height: 14,

  // Button
  btn_lg_height: 44,
  btn_md_height: 40,
  btn_sm_height: 24,
  btn_lg_padding_h: 12,
  btn_md_padding_h: 12,
  btn_sm_padding_h: 8,
  btn_md_width: 136,
  btn_sm_width: 64,
  btn_icon_lg: 22,
  btn_icon_sm: 16,
  btn_icon_lg_margin: 8,
  btn_icon_sm_margin: 4,

  // Switch
  switch_padding: 2,
  switch_width: 52,

  // NavBar
  navbar_height: 44,
  navbar_padding: 12,
  icon_size: 24,
  icon_margin_right: 16,
  boundary_padding: 12,

  // Picker
  picker_item_height: 44,
  picker_header_height: 44,
  picker_wrapper_hint_text_padding: 16,
  picker_line_width: 1,

  // Search bar
  search_bar_height: 44,
  search_bar_width: '100%' as DimensionValue,
  input_height: 32,
  search_bar_hor_padding: 16,
  input_radius: 4,
  search_icon_margin_left: 12,
  search_icon_margin_right: 8,
  right_text_margin_left: 16,

  // Input
  prefix_icon_margin_right: 8,
  prefix_icon_size: 16,
  suffix_icon_size: 16,
  clear_icon_right_position: 12,
  input_border_width: 1,
  input_padding_left: 12,
  input_inner_margin_right: 12,
  input_inner_padding_vertical: 0,

  // Dropdown menu
  dropdown_item_height: 44,
  dropdown_item_padding_h: 16,
  dropdown_menu_item_padding_h: 12,
  menu_text_margin_r: 4,

  // Cell group
  divider_padding: 16,

  // Floating button
  btn_size: 50,
  text_size: 12,
  wrapper_padding_vertical: 12,

  // Tabbar
  tabbar_height: 50,

  // Uploader
  uploader_normal_size: 76,
  uploader_delete_button_size: 16,
  uploader_single_width: 334,
  uploader_single_height: 188,
  uploader_margin: 12,
  uploader_radius: 4,
  uploader_single_radius: 8,
  uploader_single_delete_padding_h: 12,
  uploader_single_delete_radius: 4,
  uploader_single_delete_height: 32,
  uploader_hint_margin_t: 4,
  uploader_single_hint_margin_t: 4,

  // Badge
  badge_vertical_padding: 3,
  badge_horizontal_padding: 5,
  badge_size: 8,
  badge_font_size: 10,
  badge_line_height: 13,

  // Tabs
  tab_item_height: 44,
  tab_item_hor_padding: 8,
  tab_item_icon_margin_right: 4,
  underline_height: 3,
  underline_border_radius: 1.5,
  capsule_height: 28,
  capsule_border_radius: 14,
  capsule_padding: 12,
  scroll_padding_hor: 4,

  // Loading
  loading_size: 24,
  loading_indicator_width: 1.5,

  // Stepper
  stepper_button_size: 24,
  stepper_input_width: 40,

  // Text field
  input_padding_h: 16,
  input_padding_v: 12,
  input_icon_margin_r: 4,
  input_margin_r: 4,
  input_min_h: 44,
  sub_title_margin_t: 4,
  input_text_margin_t: 4,
  prefix_text_wrapper_w: 98,
  error_text_margin_l: 12,

  // Action sheet
  action_sheet_radius: 8,
  action_sheet_header_height: 54,
  action_sheet_header_padding_v: 14,
  action_sheet_header_seperator: 0.5,
  action_sheet_header_desc_padding_h: 40,
  action_sheet_header_desc_padding_t: 4,
  action_sheet_footer_margin_t: 12,
  action_sheet_cell_padding_v: 16,
  action_sheet_cell_desc_padding_h: 40,
  action_sheet_cell_desc_padding_t: 4,

  // Grid
  grid_item_padding_v: 12,
  grid_item_padding_h: 8,
  grid_item_text_margin_t: 8,
  grid_item_text_margin_l: 8,

  // Popover items
  popover_item_padding_h: 16,
  popover_item_padding_v: 12,
  popover_item_text_margin_l: 12,

  // Popover
  popover_divider_h: 1,
  popover_overlay_d: 8,

  // Dialog
  dialog_width: 295,
  dialog_wrapper_padding_t: 20,
  dialog_wrapper_radius: 8,
  dialog_header_margin_h: 16,
  dialog_content_margin_h: 16,
  dialog_content_margin_t: 8,
  dialog_cell_height: 56,
  dialog_title_font_size: 16,
  dialog_content_font_size: 14,
  dialog_option_font_size: 16,
  dialog_seperator_size: 0.5,

  // Toast
  toast_icon_size: 36,
  toast_wrapper_min_width: 110,
  toast_wrapper_max_width: 280,
  toast_wrapper_radius: 4,
  toast_wrapper_padding_h: 16,
  toast_wrapper_padding_v: 14,
  toast_wrapper_text_min_height: 44,
  toast_wrapper_icon_min_height: 102,
  toast_wrapper_icon_min_width: 110,
  toast_wrapper_icon_max_width: 192,
  toast_icon_margin_t: 6,
  toast_icon_margin_b: 4,

  // Carousel
  carousel_indicator_bottom_m: 15,
  carousel_indicator_h_l: 3,
  carousel_indicator_w_l: 12,
  carousel_indicator_h_c: 3,
  carousel_indicator_w_c: 3,
  carousel_indicator_active_w: 24,
  carousel_indicator_gutter: 8,

  // Tag
  tag_icon_margin: 2,
  tag_height: 20,
  tag_default_radius: 2,
  tag_icon_size: 8,
  tag_padding_horizontal: 4,

  // Cell
  sm_padding_vertical: 12,
  lg_padding_vertical: 13,
  cell_title_icon_size: 20,
  cell_value_icon_size: 16,
  sub_title_top_margin: 4,
  cell_left_margin_right: 12,
  cell_padding_horizontal: 16,

  // SegmentedControl
  segmented_control_border_w: 1,
  segmented_control_item_height: 32,
  segmented_control_border_radius: 4,
  segmented_control_item_padding: 6,

  // NoticeBar
  notice_bar_vertical_padding: 8,
  notice_bar_horizontal_padding: 12,
  notice_bar_icon_size: 20,
  notice_bar_icon_margin: 8,

  // Steps
  steps_hor_padding_horizontal: 8,
  steps_ver_padding_horizontal: 20,
  steps_dot_fill_size: 16,
  steps_dot_fill_size_ver: 20,
  setps_dot_size: 8,
  steps_title_margin_top: 8,
  steps_sub_title_margin_top: 2,
  steps_sub_title_margin_top_ver: 4,
  steps_line_size: 1,
  vertical_center_margin: 10,
  steps_icon_size_h: 11,
  steps_icon_size_v: 14,

  // Calendar panel
  calendar_panel_item_height: 44,
};

/**
 * Derived from the object, so the keys are the contract with controls and callers:
 * `setps_dot_size` and `supplementary_colorThere` must be spelled as they stand. Values widen to
 * string or number, except `search_bar_width`, whose cast lets a caller give 200 as well as '50%';
 * without it the type would be a plain string, which a width style does not accept. Computed
 * tokens do not follow an override: giving `text_color_revert` as '#000000' leaves
 * `text_color_secondary_revert` at `rgba(255, 255, 255, 0.6)`, so both must be given. A new key
 * also changes the count of 208 in theme.test.tsx.
 */
export type ThemeNew = typeof ThemeNew;
