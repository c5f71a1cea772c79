import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { qrCodeOperations } from './operations';

export const qrCodeFeature = {
  routes: { ViewToolQrcode: lazyPage(() => import('./QrCodePage')) },
  operations: qrCodeOperations,
} satisfies SalesFeature;
