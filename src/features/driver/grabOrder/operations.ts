import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { ServerActionFields, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';

const { V2_API } = apiConstant;
const service = `${V2_API}/scrambleOrderService/scrambleOrderService`;

/** A transport order that drivers can grab. Times are unix seconds. */
export interface GrabOrderRecord {
  releaseTime?: number;
  startCity?: string;
  endCity?: string;
  deliveryTime?: number;
  goodWeight?: string;
  carModal?: string;
  fare?: string;
  handleButtons?: ServerButtonGrid;
}

export interface GrabOrderList extends ServerActionFields {
  titleName?: string;
  taskList?: GrabOrderRecord[];
  /** The button at the right of the title, whose action stands beside it. */
  rightName?: string;
}

export interface GrabOrderStop {
  /** "1" is a delivery, anything else the start. */
  status?: string;
  name: string;
  address?: string;
}

export const operations = {
  getOrderTaskList: operation<GrabOrderList, PageParams>(`${service}/queryWaitScrambleOrderList`),
  grabOrder: operation<void, PageParams>(`${service}/scrambleOrder`, { once: cardIds }),
  getOrderDetail: operation<{ taskList?: GrabOrderStop[] }, PageParams>(
    `${service}/queryScrambleOrderDetail`,
  ),
};
