/** The facade as pages use it. Its own files import each other directly. */
export { PortalHost } from '#/platform/ui/portal';
export { ActionSheet } from './ActionSheet';
export { Calendar } from './Calendar';
export { Flex } from './Flex';
export { Menu, type WithMenu } from './Menu';
export { Modal } from './Modal';
export { Picker } from './Picker';
export { portal } from './portal';
export { ThemeProvider } from './styles';
export { TabBar } from './TabBar';
export { Table, type TableColumn } from './Table';
export { Toast } from './Toast';
export { theme } from './theme';
export { withLeftBar } from './withLeftBar';
export { withShadow } from './withShadow';
