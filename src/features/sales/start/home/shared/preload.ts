import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { homeOperations } from '../operations';
import type { HomeInfo } from '../records';

const { homePageHomeIndex } = callsOf(homeOperations);

/** What the home page shows first, for the position that it was loaded for. */
let preloaded: { position: unknown; info: HomeInfo } | undefined;

/** Loads the home page of the position that a salesperson begins to work in, while the app starts anew for it. */
export async function preloadDataIfNeeded() {
  const { isManager, isCCrm, position_id: position } = sessionInfo.app;
  if (isManager || isCCrm) return;
  preloaded = { position, info: await homePageHomeIndex() };
}

export const preloadedHome = () =>
  preloaded?.position === sessionInfo.app.position_id ? preloaded?.info : undefined;

export function forgetPreloaded() {
  preloaded = undefined;
}
