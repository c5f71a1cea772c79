/** The base kit as the apps and the other kits use it. */
export { Cell, type CellProps } from './Cell/Cell';
export { CellContent, CellGroup, type CellGroupProps } from './Cell/CellGroup';
export { TapView, type TapViewProps } from './core/TapView';
export { Icon, type IconProps } from './icons/Icon';
export type { IconName } from './icons/iconSvgMap';
export { Overlay, type OverlayProps } from './popup/Overlay';
export { Popup, type PopupProps } from './popup/Popup';
export { PortalHost, PortalRef } from './popup/portal';
export { ThemeNew, WithTheme } from './theme';
