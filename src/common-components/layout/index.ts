export { Grid, type GridProps } from './Grid';
export * from './measures';
export { NavigationBar, type NavigationBarProps } from './NavigationBar';
export { PageView, type PageViewProps } from './PageView';
