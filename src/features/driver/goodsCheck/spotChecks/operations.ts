import type { GoodsListAnswer } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { lackReport, type Receipt } from '#/features/driver/branchReceiving/shared/requests';
import type { PageParams } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { LocatedRequest } from '#/shell/driver/position';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { FilterData } from '#/ui/common/filter/model/types';
import type { InspectionEntry } from '../receiving/CounterRow';
import type { ReceivingAnswer, SupplierListRequest } from '../receiving/ReceivingListPage';
import type { InspectionScanAnswer, WeightAnswer } from './records';

const { V2_API } = apiConstant;
const QUERY = `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService`;
const OPERATE = `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService`;
const BASE = `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService`;
const COMPLETE = `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService`;
const quiet = { loading: false };

export const inspectionOperations = {
  weightSpection: operation<WeightAnswer, LocatedRequest & { checkWeight: Figure }>(
    `${OPERATE}/weightSpotCheck`,
    quiet,
  ),
  getInspectionNum: operation<InspectionEntry, PageParams>(`${QUERY}/getInspectionInfo`, quiet),
  inspectionScanGoods: operation<
    InspectionScanAnswer,
    LocatedRequest & { codeStr?: string; checkWeight?: Figure }
  >(`${OPERATE}/receiveByScanCode`, quiet),
  getInspectionCheckContainerList: operation<ReceivingAnswer, SupplierListRequest>(
    `${QUERY}/getCheckedSuppliersList`,
  ),
  getInspectionFilter: operation<{ filter?: FilterData }, PageParams>(
    `${BASE}/getMixBranchAllSuppliersFilter`,
  ),
  inspectionDeliverOver: operation<void, LocatedRequest>(`${COMPLETE}/unLoadingComplete`, { once: cardIds }),
  getInspectionCheckGoodsList: operation<GoodsListAnswer, LocatedRequest>(
    `${QUERY}/getCheckedSupplierGoodsList`,
  ),
  inspectionReportCheckGoodsLack: lackReport(`${OPERATE}/reportGoodsLack`, 'inspectionWithdrawGoodsLack'),
  inspectionWithdrawGoodsLack: lackReport(`${OPERATE}/reportGoodsLack`, 'inspectionReportCheckGoodsLack'),
  inspectionReceiveCheckGoods: operation<void, LocatedRequest & Receipt>(`${OPERATE}/receiveAllGoods`, {
    once: cardIds,
  }),
  inspectionReceiveCheckAllGoods: operation<ServerActionFields, LocatedRequest>(
    `${OPERATE}/supplierReceiveGoods`,
    { once: cardIds },
  ),
  inspectionReceivePartGoods: operation<void, Receipt>(`${OPERATE}/receivePartGoods`, { once: cardIds }),
};
