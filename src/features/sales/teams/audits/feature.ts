import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { auditOperations } from './operations';

export const auditsFeature = {
  routes: {
    MyCheck: salesPage(24536, () => import('./AuditHomePage')),
    StatusCheck: salesPage(24537, () => import('./StatusChangesPage')),
    AppealCheck: salesPage(24538, () => import('./AppealsPage')),
    CheckDetail: salesPage(24539, () => import('./AuditDetailPage')),
  },
  operations: auditOperations,
} satisfies SalesFeature;
