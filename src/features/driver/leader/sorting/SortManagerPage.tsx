import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterSelectResult } from '#/ui/common/filter/model/types';
import { sortingOperations } from './operations';
import type { SortShortageEntry } from './records';
import { SortManagerItem } from './SortManagerItem';

const { getSortFliterData, getLackList, monitorApproval } = callsOf(sortingOperations);

/** Goods that were short when they were sorted; the leader looks into them and approves them. */
export default class SortManagerPage extends PageBase {
  private readonly head = new Answer(async () => (await getSortFliterData(this.params)) ?? {});
  private readonly list = new PagedList<SortShortageEntry, FilterSelectResult | undefined>({
    load: async ({ pageNum, pageSize }, selection) => {
      const { filterData } = await this.head.known();
      const { serverActive } = selection ?? Filter.getDefaultActive(filterData);
      const request = { ...this.params, filter: JSON.stringify(serverActive), pageNum, pageSize };
      return (await getLackList(request))?.lackList;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly approve = submitOnce(async ({ actionContent }: ServerButton) => {
    await monitorApproval({ ...this.params, ...actionContent });
    this.list.reload();
  });

  private readonly onButtonPress = (button: ServerButton) => {
    if (button.actionType === 'approval') this.approve(button);
    else this.serverJumpTo(button);
  };

  override render() {
    const { titleName = '分拣缺货', filterData } = this.head.value ?? {};
    return (
      <DriverPage title={titleName}>
        <Filter
          data={filterData}
          modalMode="drop"
          resetType="default"
          activeSelect={this.list.choice?.selectFilter}
          onSelect={this.list.show}
        />
        <DriverList
          list={this.list}
          contentContainerStyle={{ paddingTop: 8 }}
          renderItem={({ item }) => <SortManagerItem data={item} onButtonPress={this.onButtonPress} />}
        />
      </DriverPage>
    );
  }
}
