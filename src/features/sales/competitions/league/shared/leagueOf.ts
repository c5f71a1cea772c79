import { userWork } from '#/shell/sales/userWork';
import type { OfLeague } from './leagueOperations';

const openedLast = userWork.heldForUser<OfLeague>(() => ({ event_name_en: '' }));

/**
 * The league of a page, to hand on with each request and to each page of the same league. Links may lead to a page
 * without naming one: it belongs to the league that was opened last.
 */
export function leagueOf({ event_name_en }: Partial<OfLeague> = {}): OfLeague {
  if (event_name_en) openedLast.set({ event_name_en });
  return openedLast.get();
}
