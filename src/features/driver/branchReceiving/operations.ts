import type { Id, PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { LocatedRequest } from '#/shell/driver/position';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { BasketGoodsAnswer, BasketListAnswer, SupplierListAnswer } from './records';
import { lackReport, type Receipt } from './shared/requests';
import type { WaybillAnswer } from './waybillGoods';

const { V2_API } = apiConstant;
const SERVICE = `${V2_API}/branchTaskbillService/branchTaskbillService`;

export const waybillOperations = {
  getWayBillGoods: operation<WaybillAnswer, LocatedRequest>(`${SERVICE}/branchVerfiyGoodsInfo`),
  setWayBillReportLack: lackReport(`${SERVICE}/branchGoodsReportLack`, 'withdrawWayBillLack'),
  withdrawWayBillLack: lackReport(`${SERVICE}/branchGoodsReportLack`, 'setWayBillReportLack'),
  setWayBillCheckOver: operation<ServerActionFields, LocatedRequest>(`${SERVICE}/branchVerfiy`, {
    once: cardIds,
  }),
  receiveAllGoods: operation<void, LocatedRequest & Receipt>(`${SERVICE}/receiveAllGoods`, { once: cardIds }),
  receivePartGoods: operation<void, Receipt>(`${SERVICE}/receivePartGoods`, { once: cardIds }),
};

export const containerOperations = {
  getReceivingSupplierList: operation<SupplierListAnswer, { taskbillNo?: Id }>(
    `${SERVICE}/getReceivingSupplierList`,
  ),
  getMaterialGoodsDetailList: operation<BasketGoodsAnswer, PageParams>(
    `${SERVICE}/getMaterialGoodsDetailList`,
  ),
  reportGoodsLack: lackReport(`${SERVICE}/reportGoodsLack`, 'withdrawGoodsLack'),
  withdrawGoodsLack: lackReport(`${SERVICE}/reportGoodsLack`, 'reportGoodsLack'),
  getMaterialList: operation<BasketListAnswer, PageParams>(`${SERVICE}/getMaterialList`),
  receiveByScanCode: operation<ScanAnswer, { codeStr: string; taskbillNo?: Id }>(
    `${SERVICE}/receiveByScanCode`,
  ),
};
