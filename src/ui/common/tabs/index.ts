export { Navigator, type NavigatorHandle, type NavigatorProps } from './Navigator';
export { Tabs, type TabsProps } from './Tabs';
export type { TabsHandle } from './types';
export { UnderlineTabs, type UnderlineTabsProps } from './UnderlineTabs';
