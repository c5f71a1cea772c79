import { sessionInfo } from '#/shell/sales/session';
import { click } from '#/telemetry/sales/tracerEvents';

/** Views of and clicks on a district manager's pages are reported with these. */
export const reportedManager = () => ({
  sale_id: sessionInfo.app.sales_id,
  org_id: sessionInfo.app.org_id,
});

export const clickDistrict = (id: number, params?: Record<string, unknown>) =>
  click(id, { ...reportedManager(), ...params });
