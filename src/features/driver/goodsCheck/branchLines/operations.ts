/*
 * Declares the service calls of the branch-line pages in one table: path, type of answer and type
 * of request. Pages take them by key through `callsOf`, so a key renamed here must be renamed
 * there too. The page modules are imported for their types only, so these imports don't load them.
 */
import type { GoodsListAnswer } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { lackReport, type Receipt } from '#/features/driver/branchReceiving/shared/requests';
import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { PhotoTasks } from '#/shell/driver/photos/PhotoTaskPage';
import type { PhotoEntry } from '#/shell/driver/photos/photoTask';
import type { LocatedRequest } from '#/shell/driver/position';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { FilterData } from '#/ui/common/filter/model/types';
import type { ReceivingAnswer, SupplierListRequest } from '../receiving/ReceivingListPage';
import type { Destination, NodeListAnswer } from './records';

const { V2_API } = apiConstant;
/**
 * Receiving is split between two services: single lines, codes and lacks go to `RECEIVING`, while
 * the whole batch goes to `OPERATE`, as do unloading, photos and signing.
 */
const RECEIVING = `${V2_API}/branchTaskbillService/branchTaskbillService`;
const QUERY = `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService`;
const OPERATE = `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService`;
const BASE = `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService`;

/**
 * Reporting a lack and withdrawing it share one path, and each names the key of its counterpart as
 * text, so both strings must follow a renaming. Entries that change something at the service pass
 * `cardIds` as `once`, except for the scan and the two lack reports, which are built by
 * `lackReport`. Sign-in and sign-out may answer with the updated node; `task` is optional, and
 * callers need a way to go on without it.
 */
export const branchCheckOperations = {
  getCheckContainerList: operation<ReceivingAnswer, SupplierListRequest>(
    `${QUERY}/getCommonBranchSuppliersList`,
  ),
  getCheckGoodsList: operation<GoodsListAnswer, LocatedRequest>(`${QUERY}/getCommonBranchGoodsList`),
  reportCheckGoodsLack: lackReport(`${RECEIVING}/reportGoodsLack`, 'withdrawCheckGoodsLack'),
  withdrawCheckGoodsLack: lackReport(`${RECEIVING}/reportGoodsLack`, 'reportCheckGoodsLack'),
  receiveCheckGoods: operation<void, LocatedRequest & Receipt>(`${RECEIVING}/receiveAllGoods`, {
    once: cardIds,
  }),
  receiveCheckByScanCode: operation<ScanAnswer, LocatedRequest & { codeStr: string }>(
    `${RECEIVING}/receiveByScanCode`,
  ),
  receiveCheckAllGoods: operation<ServerActionFields, LocatedRequest>(`${OPERATE}/receiveGoodsBatch`, {
    once: cardIds,
  }),
  deliverOver: operation<void, LocatedRequest>(`${OPERATE}/unLoadingComplete`, { once: cardIds }),
  getFilter: operation<{ filter?: FilterData }, PageParams>(`${BASE}/getBranchAllSuppliersFilter`),
  getBranchMultiNodeList: operation<NodeListAnswer, PageParams>(`${QUERY}/getMultiNodeList`),
  getBranchPhotoReceiptList: operation<PhotoTasks, PageParams>(`${QUERY}/getPhotoReceiptList`),
  commitBranchPhotoList: operation<void, PageParams & { commitPhotoList: PhotoEntry[] }>(
    `${OPERATE}/commitPhotoList`,
    { once: cardIds },
  ),
  branchSignIn: operation<{ task?: Destination }, LocatedRequest>(`${OPERATE}/nodeTaskSignIn`, {
    once: cardIds,
  }),
  branchSignOut: operation<{ task?: Destination }, LocatedRequest>(`${OPERATE}/nodeTaskSignOut`, {
    once: cardIds,
  }),
};
