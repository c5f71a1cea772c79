/** The facade as pages use it. Its own files import each other directly. */
export { PortalHost } from '#/platform/ui/portal';
export { Picker } from './Picker';
export { portal } from './portal';
export { ThemeProvider } from './styles';
export { theme } from './theme';
