import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage as Search } from '#/features/sales/blocks/search/SearchPage';
import type { Answers } from '#/platform/navigation';
import { GoodsUnits } from './GoodsUnits';
import { PayerNote } from './PayerNote';
import { PricesPage } from './PricesPage';
import type { PricedUnit, PriceParams } from './prices';

interface Params extends PriceParams, Answers<object> {
  from?: string;
}

/** Finds goods whose price is to be changed, or only shows what they cost. */
export default class SearchPage extends PricesPage<Params> {
  private readonly onlyShows = this.params?.from === 'categorySearch';
  private readonly search = new KeywordSearch<PricedUnit[]>({
    scope: undefined,
    pageSize: 6,
    end: 'empty page',
    emptyToast: '关键字不能为空',
    load: ({ pageSize: limit, offset }, { keyword: keywords }) =>
      this.prices.search({ limit, offset, keywords }),
  });

  private readonly choose = (unit: PricedUnit) => {
    this.report('adjust', { ssu_id: unit.ssu_id });
    this.adjust(unit);
  };

  override render() {
    return (
      <Search
        search={this.search}
        autoFocus
        hintText="请输入想要搜索的商品"
        emptyText="很抱歉，暂时没有相关内容"
        onLeave={this.goBack}
        onSubmit={keyword =>
          this.report('search', {
            search_keyword: keyword,
            page_type: this.onlyShows ? '品类查询' : '调价页',
          })
        }
        ItemSeparatorComponent={null}
        renderItem={({ item }) => (
          <GoodsUnits compact units={item} onAdjust={this.onlyShows ? undefined : this.choose} />
        )}
      >
        <PayerNote prices={this.prices} />
      </Search>
    );
  }
}
