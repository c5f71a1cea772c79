import type { DeliveryInfo } from '#/shell/driver/teamDelivery';

/** Tab labels with the count that belongs to each, as soon as it is known. */
export const countedTabs = (
  tabs: readonly (readonly [string, keyof DeliveryInfo])[],
  counts?: DeliveryInfo,
) => tabs.map(([label, count]) => `${label}(${counts ? counts[count] || 0 : '-'})`);
