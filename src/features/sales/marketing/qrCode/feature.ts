import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { qrCodeOperations } from './operations';

export const qrCodeFeature = {
  routes: { ViewToolQrcode: salesPage(24454, () => import('./QrCodePage')) },
  operations: qrCodeOperations,
} satisfies SalesFeature;
