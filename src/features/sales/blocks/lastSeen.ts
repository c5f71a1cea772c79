import type { LastSeen } from '#/shell/common/LastSeen';
import { userWork } from '#/shell/sales/userWork';

/** What a page of the sales apps showed last, for its list or its answer. Nobody finds what another user has seen. */
export function lastSeen(): LastSeen {
  const seen = userWork.heldForUser(() => new Map<string, unknown>());
  const keyOf = (choice: unknown) => JSON.stringify(choice) ?? '';
  return {
    of: choice => seen.get().get(keyOf(choice)),
    keep: (choice, shown) => void seen.get().set(keyOf(choice), shown),
  };
}
