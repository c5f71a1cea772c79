import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { qrCodeOperations } from './operations';

export const qrCodeFeature = {
  routes: { ViewToolQrcode: salesRoute(24454, () => import('./QrCodePage')) },
  operations: qrCodeOperations,
} satisfies SalesFeature;
