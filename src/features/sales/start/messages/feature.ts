import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { messageOperations } from './operations';

export const messagesFeature = {
  routes: {
    Message: salesPage(24205, () => import('./MessageTabPage')),
    MsgList: salesPage(24526, () => import('./MessageCentrePage')),
    ViewDistrictMessage: salesPage(24527, () => import('./DistrictMessagePage')),
    ViewMessageList: salesPage(24528, () => import('./MessageCentrePage')),
    MsgDetail: salesPage(24529, () => import('./MessagePage')),
  },
  operations: messageOperations,
} satisfies SalesFeature;
