/** The facade as pages use it. Its own files import each other directly. */
export { PortalHost } from '#/platform/ui/portal';
export { portal } from './portal';
export { ThemeProvider } from './styles';
export { theme } from './theme';
