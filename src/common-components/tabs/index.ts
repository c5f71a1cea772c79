export { Tabs, type TabsProps } from './Tabs';
export type { TabsHandle } from './types';
