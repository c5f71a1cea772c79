import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { activityOperations } from '../operations';
import type { TakenTarget } from '../records';
import { HistoryCard } from './HistoryCard';
import { REACHED, RECEIVED, statusOf } from './targets';

const { grabTakeHistory, grabReceive } = callsOf(activityOperations);

/** All targets that the salesperson has taken. */
export default class GrabHistoryPage extends PageBase {
  private readonly list = new PagedList<TakenTarget>({
    end: 'first answer',
    load: async () => (await grabTakeHistory()).list,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly receive = submitOnce(async ({ target_id }: TakenTarget) => {
    nativeBridge.showToast(await grabReceive({ target_id }));
    this.list.reload();
  });

  private readonly press = (target: TakenTarget) => {
    if (statusOf(target) === REACHED) this.receive(target);
    if (statusOf(target) === RECEIVED) this.goPage('ViewGrabTaskShare', { target_id: target.target_id });
  };

  override render() {
    return (
      <SalesPage title="我的历史任务" white>
        <SalesList
          list={this.list}
          style={{ paddingHorizontal: 12 }}
          emptyText="暂无历史记录"
          loadAllText=""
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <HistoryCard item={item} onPress={this.press} />}
        />
      </SalesPage>
    );
  }
}
