import type { Id } from '#/platform/navigation';
import type { PageBase } from '#/shell/sales/PageBase';
import { addPageTracer } from '#/telemetry/pageNames';
import type { ActivityRecord } from '../coupons/shared/records';

export interface ActivityParams {
  companyId: Id;
  activity: ActivityRecord;
}

/** What the services are asked about an activity with; nothing when the page was opened without one. */
export function askedActivity(page: PageBase<ActivityParams>) {
  const isKnown = page.checkParams(['companyId', 'activity'], ({ companyId, activity }) =>
    addPageTracer(page, {
      comp_id: companyId,
      activity_type: activity.activityType,
      activity_id: activity.activityId,
    }),
  );
  if (!isKnown || !page.params) return undefined;
  const { companyId, activity } = page.params;
  return { companyId, activityId: activity.activityId, activity_type: activity.activityType };
}
