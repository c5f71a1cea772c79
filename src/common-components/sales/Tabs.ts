/*
 * Merges a caller's `styles` over a side padding of 16 for tabs.
 */
import { Tabs as KitTabs } from '../tabs';
import { withDefaults } from '../theme';

export { type TabsHandle, UnderlineTabs } from '../tabs';

export const Tabs = withDefaults(KitTabs, { styles: { tab: { paddingHorizontal: 16 } } });
