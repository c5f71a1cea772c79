import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { roughPosition } from '#/shell/sales/position';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { communityOperations } from '../operations';
import { ClueCard } from '../shared/cards';
import type { Clue } from '../shared/records';

const { searchClueRel } = callsOf(communityOperations);

/** Those that can still be submitted: new ones, and those that were refused. */
const OPEN = [0, 3];

/** Begins the opening of a community, with a known clue or without one. */
export default class StartPage extends PageBase {
  private readonly clues = new PagedList<Clue>({
    pageSize: 20,
    end: 'empty page',
    idOf: ({ kp_id, poi_id }) => `${kp_id}-${poi_id}`,
    load: async ({ offset, pageSize: limit, isAsked }) => {
      const { lat, lon } = await roughPosition(isAsked);
      const query = { limit, offset, point: { lat, lon }, filter: { poi_status: OPEN } };
      return (await searchClueRel(query)).rows;
    },
  });

  override componentDidMount() {
    this.clues.refresh();
  }

  override render() {
    return (
      <SalesPage title="开通社群" right="新填写" onPressRight={() => this.goPage('AddEditLeader')}>
        <SalesList
          list={this.clues}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <ClueCard
              isShort
              clue={item}
              kind="KP+POI"
              onPress={() => this.goPage('AddEditLeader', { itemInfo: item, isFromEdit: true })}
            />
          )}
        />
      </SalesPage>
    );
  }
}
