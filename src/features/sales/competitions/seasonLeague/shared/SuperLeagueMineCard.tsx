import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { Header } from '#/ui/sales/dataCards/Header';
import { seasonOperations } from './operations';

const { getUserSeasonRankDataForManager, getUserSeasonRankDataNew } = callsOf(seasonOperations);

/** Leads to the season of the league: salespeople to their own, managers to that of their team. */
export function SuperLeagueMineCard() {
  const { goPage } = usePageMoves();
  const { isManager } = sessionInfo.app;
  const season = useAnswer(() =>
    isManager ? getUserSeasonRankDataForManager() : getUserSeasonRankDataNew(),
  ).value;
  if (season?.sale_season_is_show !== 1) return null;

  // A season that is still without an id is there all the same: the service sends null for it.
  const hasStarted = 'season_id' in season;
  const canOpen = hasStarted && !Number.isNaN(Number(season.season_id ?? 0));
  function open() {
    if (!hasStarted) nativeBridge.showToast('赛季未开始');
    if (canOpen) goPage(isManager ? 'ViewTeamLeagueCoin' : 'ViewSalerLeagueSeason');
  }
  return (
    <Header
      icon="icon/commission"
      title={hasStarted ? `联赛—${season.season_name ?? ''}` : '联赛'}
      showArrow={canOpen}
      wrapStyle={{ marginTop: 12 }}
      onPress={open}
    />
  );
}
