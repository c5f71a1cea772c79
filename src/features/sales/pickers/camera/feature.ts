/*
 * Registers the camera page under its route, loaded through a dynamic import.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';

export const cameraFeature = {
  routes: { RNCameraView: salesRoute(24516, () => import('./CameraPage')) },
  operations: {},
} satisfies SalesFeature;
