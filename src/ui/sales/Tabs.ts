import { Tabs as KitTabs } from '../common/tabs/Tabs';
import { withDefaults } from '../common/theme/withDefaults';

export type { TabsHandle } from '../common/tabs/types';
export { UnderlineTabs } from '../common/tabs/UnderlineTabs';

/** Tabs that don't fit can be scrolled to. */
export const Tabs = withDefaults(KitTabs, { scrollEnable: true, styles: { tab: { paddingHorizontal: 16 } } });
