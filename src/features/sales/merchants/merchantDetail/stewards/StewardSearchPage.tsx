import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { stewardOperations } from './operations';
import type { StewardListItem } from './records';
import { stewardRows } from './stewardRows';

const { getSearchDriverList } = callsOf(stewardOperations);

interface Params {
  companyId: Id;
}

/** Finds a steward of the whole warehouse by name or phone number. */
export default class StewardSearchPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly search = new KeywordSearch<StewardListItem>({
    scope: undefined,
    sendsEmpty: true,
    idOf: ({ driver_num }) => driver_num,
    load: ({ pageNum: page, pageSize: length }, { keyword: content }) =>
      getSearchDriverList({ company_id: this.companyId, content, page, length }),
  });
  private readonly rows = stewardRows(this.goPage, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  override render() {
    return (
      <SearchPage
        search={this.search}
        hintText="请输入管家姓名或手机号"
        autoFocus
        onLeave={() => this.goBack()}
        emptyText={'很抱歉\n没有匹配到您要搜索的管家'}
        styles={{ textEmpty: { textAlign: 'center' } }}
        {...this.rows}
      />
    );
  }
}
