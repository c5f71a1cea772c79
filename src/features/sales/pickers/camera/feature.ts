import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';

export const cameraFeature = {
  routes: { RNCameraView: lazyPage(() => import('./CameraPage')) },
  operations: {},
} satisfies SalesFeature;
