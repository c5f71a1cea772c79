import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { messageOperations } from './operations';

export const messagesFeature = {
  routes: {
    Message: lazyPage(() => import('./MessageTabPage')),
    MsgList: lazyPage(() => import('./MessageCentrePage')),
    ViewDistrictMessage: lazyPage(() => import('./DistrictMessagePage')),
    ViewMessageList: lazyPage(() => import('./MessageCentrePage')),
    MsgDetail: lazyPage(() => import('./MessagePage')),
  },
  operations: messageOperations,
} satisfies SalesFeature;
