export { Navigator, type NavigatorHandle, type NavigatorProps } from '../common/tabs';
