import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { Tabs } from '#/ui/sales/Tabs';
import { AreaGoodsRow } from './AreaGoodsRow';
import { NOTHING, openKnowledge } from './articles';
import { knowledgeOperations } from './operations';
import type { AreaGoods } from './records';

const { goodsKnowledge, purchaseSkuRecommend } = callsOf(knowledgeOperations);

const tabs = [
  { label: '商品知识', load: goodsKnowledge },
  { label: '采购优选', load: purchaseSkuRecommend },
];

interface State {
  active: number;
}

/** Goods that something is written about, and those that the buyers recommend. */
export default class GoodsAreaPage extends PageBase<object, State> {
  override state: State = { active: 0 };

  private readonly list = new PagedList<AreaGoods, number>({
    pageSize: 5,
    end: 'empty page',
    load: async ({ pageNum: currPage, pageSize }, tab) => (await tabs[tab].load({ currPage, pageSize })).list,
  });

  override componentDidMount() {
    this.list.show(this.state.active);
  }

  override render() {
    return (
      <SalesPage
        title="商品专区"
        style={{ backgroundColor: colors.white }}
        right={
          <IconButton
            label="搜索"
            icon="icon/search_gray"
            onPress={() => this.goPage('ViewSearchCommodity')}
          />
        }
      >
        <Tabs
          tabs={tabs}
          activeTab={this.state.active}
          visibleTabsCount={2}
          underlineType="underLabel"
          underlineWidth={0}
          styles={{ inActiveTextStyle: { fontWeight: 'bold' } }}
          onChange={(_, active) => {
            this.setState({ active });
            this.list.show(active);
          }}
        />
        <SalesList
          list={this.list}
          emptyText={NOTHING}
          renderItem={({ item }) => (
            <AreaGoodsRow goods={item} onPress={() => openKnowledge(this, item.knowledge_id, '商品介绍')} />
          )}
        />
      </SalesPage>
    );
  }
}
