import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const userCenterFeature = {
  routes: {
    ViewMainMine: lazyPage(() => import('./MinePage')),
    ViewSpeak: lazyPage(() => import('./SpeakPage')),
  },
  operations,
} satisfies DriverFeature;
