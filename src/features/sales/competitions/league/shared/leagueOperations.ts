import type { Operation } from '#/shell/common/operation';

/** Names the league that a request or a page belongs to. */
export interface OfLeague {
  event_name_en: string;
}

/** Declares operations of leagues, which the gateway serves in a place of their own. */
export function leagueOperations<Operations extends Record<string, Operation>>(operations: Operations) {
  for (const [name, operation] of Object.entries(operations)) operation.path = `/app/pk/pkGames/${name}`;
  return operations;
}
