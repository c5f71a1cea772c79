import type { Id } from '#/platform/navigation';
import { VideoViewer } from '#/platform/ui/VideoViewer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { AppealCard } from './AppealCard';
import { riskAppealOperations } from './operations';
import type { AppealRecord } from './records';

const { litigationRecordList } = callsOf(riskAppealOperations);

interface Params {
  companyId?: Id;
  company_id?: Id;
}

interface State {
  /** The address of the video that plays. */
  playing?: string;
}

/** A merchant's appeals and what came of them. */
export default class AppealListPage extends PageBase<Params, State> {
  override state: State = {};

  private readonly companyId = this.getParam('companyId') ?? this.getParam('company_id');
  private readonly list = new PagedList<AppealRecord>({
    load: async ({ pageNum, pageSize }) => {
      const { list, total } = await litigationRecordList({
        company_id: this.companyId,
        page_num: pageNum,
        page_size: pageSize,
      });
      return { rows: list, total };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  /** Of two presses at once the first one counts. */
  private readonly play = (address: string) =>
    this.setState(({ playing }) => ({ playing: playing ?? address }));

  override render() {
    const { playing } = this.state;
    return (
      <SalesPage title="风控记录">
        <SalesList
          list={this.list}
          emptyText="当前暂无风控记录"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <AppealCard appeal={item} onPlay={this.play} />}
        />
        {playing && <VideoViewer uri={playing} onClose={() => this.setState({ playing: undefined })} />}
      </SalesPage>
    );
  }
}
