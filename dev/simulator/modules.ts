import '../../entry/driver';
import { driverRoutes } from '#/apps/driver/features';
import { galleryPages } from '#dev/gallery';

/** Every entry module that the simulated phone has installed, with the names of its pages. */
export const modules = { DRIVER: Object.keys(driverRoutes), GALLERY: galleryPages };
