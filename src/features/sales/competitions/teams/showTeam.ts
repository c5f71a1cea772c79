import type { PageNavigation } from '#/platform/navigation';
import type { KnownRoutes } from '#/shell/sales/routeNames';
import type { OfLeague } from '../league/shared/leagueOperations';

/** Shows the user's new team. The way back leads to the league's home, past the pages that the team came from. */
export function showTeam(navigation: PageNavigation<unknown, KnownRoutes>, league: OfLeague) {
  // He may have left while he was told of it.
  if (!navigation.isFocused()) return;
  navigation.replace('ViewPKLeagueMsgDisplay', league);
  navigation.push('ViewGroupDetail', league);
}
