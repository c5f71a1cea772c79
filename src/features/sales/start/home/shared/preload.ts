import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { userWork } from '#/shell/sales/userWork';
import { homeOperations } from '../operations';
import type { HomeInfo } from '../records';

const { homePageHomeIndex } = callsOf(homeOperations);

/** What the home page shows first. */
const preloaded = userWork.heldForUser<HomeInfo | undefined>(() => undefined);

/** Loads the home page of the position that a salesperson begins to work in, while the app starts anew for it. */
export async function preloadDataIfNeeded() {
  const { isManager, isCCrm } = sessionInfo.app;
  if (isManager || isCCrm) return;
  preloaded.set(await homePageHomeIndex());
}

export const preloadedHome = preloaded.get;
export const forgetPreloaded = () => preloaded.set(undefined);
