import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import { PageBase } from '#/shell/sales/PageBase';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import type { AnalysedMerchant } from '../records';
import { analysisLoader, analysisPaging } from './loadAnalysis';
import { MerchantCard } from './MerchantCard';

/** Before a search, too. */
const NONE = '列表数据为空';

/** Finds one of the analysed merchants by id or name. */
export default class AnalysisSearchPage extends PageBase {
  private readonly load = analysisLoader();
  private readonly search = new KeywordSearch<AnalysedMerchant>({
    ...analysisPaging,
    scope: undefined,
    sendsEmpty: true,
    load: (request, { keyword }) => this.load(request, { company_id: keyword, company_name: keyword }),
  });

  override render() {
    return (
      <SearchPage
        search={this.search}
        hintText="请输入关键字"
        autoFocus
        showLeft
        showRight={false}
        emptyText={NONE}
        loadAllText="已加载到底"
        renderItem={({ item }) => <MerchantCard merchant={item} />}
        onLeave={() => this.goBack()}
      >
        {this.search.isBlank && <EmptyPlaceholder tip={NONE} />}
      </SearchPage>
    );
  }
}
