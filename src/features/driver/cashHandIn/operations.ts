import type { PageParams } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { TaskCardData } from '#/shell/driver/widgets/TaskCard';

const { V2_API } = apiConstant;
const service = `${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService`;

export interface PaymentDetail {
  header?: { titleName?: string; titleValue?: string };
  /** The first row names the columns. */
  table?: { row?: { name?: string; value?: string; percentage?: Figure }[] }[];
}

export const operations = {
  getDriverReceiveList: operation<
    { taskList?: TaskCardData[]; deliveryTimeStr?: string },
    { deliveryTime: string; pageNum: number; pageSize: number }
  >(`${service}/getDriverReceiveList`),
  getDriverReceiveDetail: operation<{ tableList?: PaymentDetail[] }, PageParams>(
    `${service}/getDriverReceiveDetail`,
  ),
  checkApply: operation<ServerActionFields, void>(`${service}/checkApply`),
  payMoney: operation<ServerActionFields, { taskbillNo: string }>(`${service}/payMoney`, {
    once: ['taskbillNo'],
  }),
};
