import { isModuleOnTop, visible } from '#/platform/openModules';
import { sessionInfo } from '../session';
import { userWork } from '../userWork';

type Id = string | number | undefined;

/** One entry for each open page that shows a salesperson's data to his manager; the newest counts. */
const looksAt = userWork.heldForSignIn<{ salesId: Id; positionId: Id; module: number }[]>(() => []);

/**
 * A manager's page that shows one salesperson's data says so while it is open: it calls the returned function when it
 * closes. Nobody else can ask in another's name.
 */
export function updateMockBdIdIfNeeded(salesId: Id, positionId: Id) {
  if (!sessionInfo.app.isManager) return () => {};
  const entry = { salesId, positionId, module: visible()?.id ?? -1 };
  looksAt.get().push(entry);
  return () => looksAt.set(looksAt.get().filter(held => held !== entry));
}

/** Whom the page on screen is about. What the host has opened above it is the manager's own business. */
export function mockFields() {
  const { salesId, positionId } = looksAt.get().findLast(({ module }) => isModuleOnTop(module)) ?? {};
  return salesId && positionId ? { mock_bd_id: salesId, mock_position_id: positionId } : {};
}
