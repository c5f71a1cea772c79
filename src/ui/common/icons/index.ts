export { CommonIcon, type CommonIconProps } from './CommonIcon';
export { Icon } from './Icon';
export type { CommonIconName } from './names';
