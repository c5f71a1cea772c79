/** The base kit as the apps and the other kits use it. */
export { Icon, type IconProps } from './icons/Icon';
export type { IconName } from './icons/iconSvgMap';
export { PortalHost, PortalRef } from './popup/portal';
export { ThemeNew, WithTheme } from './theme';
