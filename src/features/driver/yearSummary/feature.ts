/*
 * Registers the route of the report, loaded on first use, along with its calls.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const yearSummaryFeature = {
  routes: {
    ViewSummary: lazyPage(() => import('./SummaryPage')),
  },
  operations,
} satisfies DriverFeature;
