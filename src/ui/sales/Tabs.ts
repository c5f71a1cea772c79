import { Tabs as KitTabs } from '../common/tabs';
import { withDefaults } from '../common/theme';

export { type TabsHandle, UnderlineTabs } from '../common/tabs';

export const Tabs = withDefaults(KitTabs, { styles: { tab: { paddingHorizontal: 16 } } });
