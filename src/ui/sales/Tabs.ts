import { Tabs as KitTabs } from '../common/tabs/Tabs';
import { withDefaults } from '../common/theme/withDefaults';

export type { TabsHandle } from '../common/tabs/types';
export { UnderlineTabs } from '../common/tabs/UnderlineTabs';

export const Tabs = withDefaults(KitTabs, { styles: { tab: { paddingHorizontal: 16 } } });
