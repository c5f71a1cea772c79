export { NavigationBar, type NavigationBarProps } from './NavigationBar';
export { NavigationBarFrame, type NavigationBarFrameProps } from './NavigationBarFrame';
export { PageHeader, type PageHeaderProps } from './PageHeader';
