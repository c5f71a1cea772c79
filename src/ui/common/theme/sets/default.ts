import { colors } from '../colors';
import { themeSize } from './size';

/** Brand and states. */
export const globalConfig = {
  $primary_color: colors.blue,
  $error_color: colors.red,
  $warning_color: colors.red,
  $success_color: colors.blue,
  $waiting_color: colors.orange,
  $crm_money_color: colors.red,
  $crm_down_color: colors.red,
  $crm_up_color: colors.green,
  $crm_notice_color: '#FF960026',
  $important_color: colors.blue,
  transparent: 'transparent',
};

export const navconfig = {
  $nav_bg_color: colors.white,
  $nav_left_back_color: colors.ink,
  $nav_title_font_size: 18,
  $nav_left_text_font_size: 16,
  $nav_right_text_font_size: 16,
  $nav_title_font_Weight: 'bold',
  $nav_title_text_color: colors.ink,
  $nav_left_text_color: colors.ink,
  $nav_right_text_color: colors.blue,
};

export const bgConfig = {
  $page_bg_color: colors.ground,
  $container_bg_color: colors.white,
  $crm_content_bg_color: colors.ground,
  $crm_data_bg_color: colors.night,
  $mask_color: '#00000099',
  $popup_mask_color: '#00000099',
  $crm_separate_color1: colors.silver,
  $crm_separate_color2: '#99999966',
};

export const textColorConfig = {
  $text_color: colors.ink,
  $text_color_revert: colors.white,
  $text_color_secondary: colors.darkGrey,
  $crm_text_color_secondary_revert: '#FFFFFF99',
  $text_color_sub: colors.grey,
  $crm_text_color_sub_revert: '#FFFFFF66',
  $text_color_disabled: '#FFFFFFB3',
  $text_color_hint: colors.hint,
  $crm_text_color_notice: colors.orange,
  $text_color_forbidden: '#BFBFBF',
};

export const borderColorConfig = { $border_color: colors.line };

export const tagDeepConfig = {
  $crm_tag_deep_color1: colors.blue,
  $crm_tag_deep_color2: colors.green,
  $crm_tag_deep_color3: colors.red,
  $crm_tag_deep_color4: colors.orange,
  $crm_tag_deep_color5: colors.yellow,
};

export const tagLightConfig = {
  $crm_tag_light_color1: '#3072F626',
  $crm_tag_light_color2: '#30C79026',
  $crm_tag_light_color3: '#FD615B26',
  $crm_tag_light_color4: '#FF960026',
  $crm_tag_light_color5: '#FFC30026',
  $crm_tag_light_color6: '#66666626',
  $crm_tag_light_color7: '#FFFFFF26',
};

export const supplementaryColorConfig = {
  $supplementary_colorOne: colors.green,
  $supplementary_colorTwo: colors.red,
  $supplementary_colorThree: colors.orange,
  $supplementary_colorFour: colors.yellow,
  $supplementary_colorFive: '',
};

/** Older names that pages still draw with. */
export const deprecatedThemesConfig = {
  $crm_active_color: colors.blue,
  $icon_color_sub: colors.lightGrey,
  $crm_icon_color_secondary: colors.grey,
  $crm_invalid_border_color: '#FFFFFF4D',
  $font_size_lg: 18,
  $crm_active_border_color: colors.white,
  $crm_invalid_color: '#3072F64D',
  ...tagDeepConfig,
  ...tagLightConfig,
  ...navconfig,
};

export const defaultTheme = {
  ...deprecatedThemesConfig,
  ...globalConfig,
  ...bgConfig,
  ...textColorConfig,
  ...borderColorConfig,
  ...supplementaryColorConfig,
  ...themeSize,
};

/** Every theme holds the same tokens. */
export type Theme = typeof defaultTheme;
