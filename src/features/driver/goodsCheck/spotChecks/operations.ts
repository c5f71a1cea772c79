import type { GoodsListAnswer } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { FilterData } from '#/ui/common/filter/model/types';
import type { InspectionEntry } from '../receiving/CounterRow';
import type { ReceivingAnswer } from '../receiving/ReceivingListPage';
import type { InspectionScanAnswer, WeightAnswer } from './records';

const { V2_API } = apiConstant;
const QUERY = `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService`;
const OPERATE = `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService`;
const BASE = `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService`;
const COMPLETE = `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService`;
const quiet = { loading: false };

export const inspectionOperations = {
  weightSpection: operation<WeightAnswer>(`${OPERATE}/weightSpotCheck`, quiet),
  getInspectionNum: operation<InspectionEntry>(`${QUERY}/getInspectionInfo`, quiet),
  inspectionScanGoods: operation<InspectionScanAnswer>(`${OPERATE}/receiveByScanCode`, quiet),
  getInspectionCheckContainerList: operation<ReceivingAnswer>(`${QUERY}/getCheckedSuppliersList`),
  getInspectionFilter: operation<{ filter?: FilterData }>(`${BASE}/getMixBranchAllSuppliersFilter`),
  inspectionDeliverOver: operation<void>(`${COMPLETE}/unLoadingComplete`, { once: true }),
  getInspectionCheckGoodsList: operation<GoodsListAnswer>(`${QUERY}/getCheckedSupplierGoodsList`),
  inspectionReportCheckGoodsLack: operation<ServerActionFields>(`${OPERATE}/reportGoodsLack`, { once: true }),
  inspectionReceiveCheckGoods: operation<void>(`${OPERATE}/receiveAllGoods`, { once: true }),
  inspectionReceiveCheckAllGoods: operation<ServerActionFields>(`${OPERATE}/supplierReceiveGoods`, {
    once: true,
  }),
  inspectionReceivePartGoods: operation<void>(`${OPERATE}/receivePartGoods`, { once: true }),
};
