import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';

export const cameraFeature = {
  routes: { RNCameraView: salesPage(24516, () => import('./CameraPage')) },
  operations: {},
} satisfies SalesFeature;
