export { PushAlert } from './PushAlert';
