import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { auditOperations } from './operations';

export const auditsFeature = {
  routes: {
    MyCheck: lazyPage(() => import('./AuditHomePage')),
    StatusCheck: lazyPage(() => import('./StatusChangesPage')),
    AppealCheck: lazyPage(() => import('./AppealsPage')),
    CheckDetail: lazyPage(() => import('./AuditDetailPage')),
  },
  operations: auditOperations,
} satisfies SalesFeature;
