import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { messageOperations } from './operations';

export const messagesFeature = {
  routes: {
    Message: salesRoute(24205, () => import('./MessageTabPage')),
    MsgList: salesRoute(24526, () => import('./MessageCentrePage')),
    ViewDistrictMessage: salesRoute(24527, () => import('./DistrictMessagePage')),
    ViewMessageList: salesRoute(24528, () => import('./MessageCentrePage')),
    MsgDetail: salesRoute(24529, () => import('./MessagePage')),
  },
  operations: messageOperations,
} satisfies SalesFeature;
