export { DisableMask, type DisableMaskProps } from './DisableMask';
export { Grid, type GridProps } from './Grid';
export * from './measures';
export { NavigationBar, type NavigationBarProps } from './NavigationBar';
export { PageView, type PageViewProps } from './PageView';
export { HorizontalInset, VerticalSpace } from './spaces';
