import type { Route } from '#/platform/navigation';
import { shared } from '#/platform/shared';
import { pageTransform } from '../pageNames';
import { transform } from '../params';
import type { Fields, RouteEntry } from '../tracer/state';
import { formatParams } from './formatParams';
import { sendRiskReport } from './riskReport';

/** What the events need of the signed-in salesperson; nothing is set before the sign-in. */
interface SalesUser {
  sales_id?: string | number;
  device_id?: string;
  role_code?: string | number;
  org_id?: string | number;
  position_id?: string | number;
  org_path_name?: string;
}

interface SalesApp {
  user(): SalesUser;
  visibleRoute(): Route | undefined;
  /** The tracer's route table, by page names in lower case. */
  routeMap: Record<string, RouteEntry>;
}

let app: SalesApp = { user: () => ({}), visibleRoute: () => undefined, routeMap: {} };

/** The sales shell tells where the events find what they need of it. */
export function setSalesApp(shell: SalesApp) {
  app = shell;
}

export const salesApp = () => app;

/** Views of these pages also send a device risk report. */
export const riskPages = ['HomePage', 'ViewVisitHome'];
const isRiskPage = (name: string) => riskPages.some(page => page.toLowerCase() === name.toLowerCase());

const asText = (value?: string | number) => (value === undefined ? undefined : String(value));

function withUser(params: Fields) {
  const { sales_id, role_code, org_id, position_id, org_path_name } = app.user();
  return formatParams({
    ...params,
    sale_id: asText(sales_id),
    crm_role: asText(role_code),
    org_id: asText(org_id),
    position_id: asText(position_id),
    org_path_zh: asText(org_path_name),
  });
}

export const risk = (extra: Fields = {}) => sendRiskReport(app.user(), extra);

// A failed report has written itself to the console.
const riskUnwatched = () => void risk().catch(() => undefined);

export function page(pageName: string, params: Fields = {}) {
  if (!shared.tracer) return;
  shared.tracer.page(pageName, withUser(params));
  if (isRiskPage(pageName)) riskUnwatched();
}

/** `withRisk` also sends a device risk report. */
export function click(spm: string | number, params: Fields = {}, withRisk = false) {
  if (!spm) {
    console.error('spm值不得为空');
    return;
  }
  const code = String(spm).includes('.0') ? String(spm) : `${spm}.0`;
  shared.tracer?.click(code, transform(withUser(params)), ['spm']);
  if (withRisk) riskUnwatched();
}

/** Lets clicks count as those of another page, and then goes on with the page that they were made on. */
export function asOnPage(
  name: string,
  report: (madeOn: string) => void,
  route: Route<unknown> | undefined = app.visibleRoute(),
) {
  const madeOn = pageTransform(route)?.toLowerCase();
  if (!madeOn) return;
  shared.tracer?.page(name.toLowerCase(), {}, true);
  report(madeOn);
  shared.tracer?.page(madeOn, {}, true);
}

/** Reports a click as one of a page that stands for a part of many pages. It tells on which one it was made. */
export const clickVirtual = (
  virtualPage: string,
  spm: string | number,
  params: Fields = {},
  route?: Route<unknown>,
) =>
  asOnPage(
    virtualPage,
    name => click(spm, { ...params, crm_page_source: app.routeMap[name]?.pageId, crm_page_name: name }),
    route,
  );
