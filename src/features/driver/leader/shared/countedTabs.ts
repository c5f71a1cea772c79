import type { DeliveryInfo } from '#/shell/driver/teamDelivery';

/** Tab labels with the count that belongs to each. */
export const countedTabs = (tabs: readonly (readonly [string, keyof DeliveryInfo])[], counts: DeliveryInfo) =>
  tabs.map(([label, count]) => `${label}(${counts[count] || 0})`);
