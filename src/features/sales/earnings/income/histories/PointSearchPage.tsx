import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { incomeOperations } from '../operations';
import type { PointRecord } from '../records';
import { PointRow } from './PointRow';

const { getProfitPointHistory } = callsOf(incomeOperations);

/** Before a search, too. */
const NONE = '列表数据为空';

/** The points that one shop has brought, by its id. */
export default class PointSearchPage extends PageBase {
  private readonly search = new KeywordSearch<PointRecord>({
    scope: undefined,
    sendsEmpty: true,
    pageSize: 15,
    load: async ({ pageNum, pageSize }, { keyword }) =>
      (await getProfitPointHistory({ page_num: pageNum, page_size: pageSize, company_id: keyword })).list,
  });

  override render() {
    return (
      <SearchPage
        search={this.search}
        hintText="请输入门店ID"
        autoFocus
        showLeft
        showRight={false}
        isSquare
        hasMagnifier
        emptyText={NONE}
        loadAllText="已加载到底"
        ItemSeparatorComponent={null}
        renderItem={({ item }) => <PointRow record={item} />}
        onLeave={() => this.goBack()}
      >
        {this.search.isBlank && <EmptyPlaceholder tip={NONE} />}
      </SearchPage>
    );
  }
}
