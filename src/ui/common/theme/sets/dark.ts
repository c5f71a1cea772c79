import {
  deprecatedThemesConfig as defaultDeprecatedThemesConfig,
  defaultTheme,
  navconfig,
  type Theme,
  tagDeepConfig,
  tagLightConfig,
} from './default';

export const deprecatedNavconfig = {
  ...navconfig,
  $nav_bg_color: '#191919',
  $nav_left_back_color: '#D9D9D9',
  $nav_title_text_color: '#D9D9D9',
  $nav_left_text_color: '#D9D9D9',
};

/** Tags look the same in the dark. */
export const deprecatedTagDeepConfig = tagDeepConfig;
export const deprecatedTagLightConfig = tagLightConfig;

/** Older names that pages still draw with. */
export const deprecatedThemesConfig = {
  ...defaultDeprecatedThemesConfig,
  $icon_color_sub: '#595959',
  $crm_icon_color_secondary: '#595959',
  $crm_invalid_border_color: '#1919194D',
  $crm_active_border_color: '#191919',
  ...deprecatedTagDeepConfig,
  ...deprecatedTagLightConfig,
  ...deprecatedNavconfig,
};

export const darkTheme: Theme = {
  ...defaultTheme,
  ...deprecatedThemesConfig,

  $page_bg_color: '#0A0A0A',
  $container_bg_color: '#191919',
  $crm_content_bg_color: '#262626',
  $crm_separate_color1: '#FFFFFF1F',
  $crm_separate_color2: '#59595966',
  $border_color: '#FFFFFF14',

  $text_color: '#D9D9D9',
  $text_color_secondary: '#A6A6A6',
  $text_color_sub: '#595959',
  $text_color_hint: '#595959',
};
