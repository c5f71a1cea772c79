export { Navigator, type NavigatorHandle, type NavigatorProps } from '../tabs';
