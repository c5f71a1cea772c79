import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { leagueHomeOperations } from '../operations';
import { leagueOf } from '../shared/leagueOf';
import type { OfLeague } from '../shared/leagueOperations';
import type { SceneRecord } from '../shared/records';
import { RecordSceneItem, RecordSceneTitle } from './sceneRows';

const { getRecordListBySeasonId } = callsOf(leagueHomeOperations);

interface Params extends Partial<OfLeague> {
  season_id?: Id;
}

/** How the scenes of a season went for the user. */
export default class RecordsPage extends PageBase<Params> {
  private readonly league = leagueOf(this.params);

  private readonly records = new PagedList<SceneRecord, undefined, string | undefined>({
    end: 'first answer',
    idOf: ({ pk_scene_id }) => pk_scene_id,
    load: async () => {
      const season_id = this.params?.season_id;
      const { list, season_name } = await getRecordListBySeasonId({ ...this.league, season_id });
      return { rows: list, rest: season_name };
    },
  });

  override componentDidMount() {
    this.records.refresh();
  }

  private readonly open = ({ pk_scene_id }: SceneRecord) => {
    this.clickTrace(salesClickIds.ViewPKMyRecord.scene, { scene_id: pk_scene_id });
    this.goPage('ViewPKRecordDetail', { ...this.league, sceneId: pk_scene_id });
  };

  override render() {
    const { rows, rest: season = '' } = this.records;
    return (
      <SalesPage white title={`${season}战绩`}>
        {rows.length > 0 && <RecordSceneTitle />}
        <SalesList
          list={this.records}
          emptyText="当前赛季暂无任何战绩"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <RecordSceneItem record={item} onPress={() => this.open(item)} />}
        />
      </SalesPage>
    );
  }
}
