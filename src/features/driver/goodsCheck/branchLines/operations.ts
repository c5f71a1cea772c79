import type { GoodsListAnswer } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { PhotoTasks } from '#/shell/driver/photos/PhotoTaskForm';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { FilterData } from '#/ui/common/filter/model/types';
import type { ReceivingAnswer } from '../receiving/ReceivingListPage';
import type { Destination, NodeListAnswer } from './records';

const { V2_API } = apiConstant;
const RECEIVING = `${V2_API}/branchTaskbillService/branchTaskbillService`;
const QUERY = `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService`;
const OPERATE = `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService`;
const BASE = `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService`;

export const branchCheckOperations = {
  getCheckContainerList: operation<ReceivingAnswer>(`${QUERY}/getCommonBranchSuppliersList`),
  getCheckGoodsList: operation<GoodsListAnswer>(`${QUERY}/getCommonBranchGoodsList`),
  reportCheckGoodsLack: operation<ServerActionFields>(`${RECEIVING}/reportGoodsLack`, { once: true }),
  receiveCheckGoods: operation<void>(`${RECEIVING}/receiveAllGoods`, { once: true }),
  receiveCheckByScanCode: operation<ScanAnswer>(`${RECEIVING}/receiveByScanCode`),
  receiveCheckAllGoods: operation<ServerActionFields>(`${OPERATE}/receiveGoodsBatch`, { once: true }),
  deliverOver: operation<void>(`${OPERATE}/unLoadingComplete`, { once: true }),
  getFilter: operation<{ filter?: FilterData }>(`${BASE}/getBranchAllSuppliersFilter`),
  getBranchMultiNodeList: operation<NodeListAnswer>(`${QUERY}/getMultiNodeList`),
  getBranchPhotoReceiptList: operation<PhotoTasks>(`${QUERY}/getPhotoReceiptList`),
  commitBranchPhotoList: operation<void>(`${OPERATE}/commitPhotoList`, { once: true }),
  branchSignIn: operation<{ task?: Destination }>(`${OPERATE}/nodeTaskSignIn`, { once: true }),
  branchSignOut: operation<{ task?: Destination }>(`${OPERATE}/nodeTaskSignOut`, { once: true }),
};
