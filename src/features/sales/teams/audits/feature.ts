import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { auditOperations } from './operations';

export const auditsFeature = {
  routes: {
    MyCheck: salesRoute(24536, () => import('./AuditHomePage')),
    StatusCheck: salesRoute(24537, () => import('./StatusChangesPage')),
    AppealCheck: salesRoute(24538, () => import('./AppealsPage')),
    CheckDetail: salesRoute(24539, () => import('./AuditDetailPage')),
  },
  operations: auditOperations,
} satisfies SalesFeature;
