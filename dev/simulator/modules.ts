import '../../entry/driver';
import '../../entry/sales';
import { driverRoutes } from '#/apps/driver/features';
import { salesRoutes } from '#/apps/sales/features';
import { ENTRY_MODULES } from '#/shell/sales/environment';
import { galleryPages } from '#dev/gallery';

/** Every entry module that the simulated phone has installed, with the names of its pages. */
export const modules: Record<string, string[]> = {
  DRIVER: Object.keys(driverRoutes),
  ...Object.fromEntries(ENTRY_MODULES.map(module => [module, Object.keys(salesRoutes)])),
  GALLERY: galleryPages,
};
