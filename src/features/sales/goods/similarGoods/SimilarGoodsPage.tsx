import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { merchantOfRequest } from '../goodsSourcing/shared/sourcingRequest';
import { similarGoodsOperations } from './operations';

const { getSimilarDemand } = callsOf(similarGoodsOperations);
const clicks = salesClickIds.ViewDemandSimilarList;

interface Params {
  /** Without it the merchant is whom the goods were asked for. */
  companyId?: Id;
  id: Id;
  from?: RouteName;
}

/** Goods on sale that come close to those a merchant has asked for. */
export default class SimilarGoodsPage extends PageBase<Params> {
  private readonly id = this.getParam('id');
  /** Goods are shown, and complained about, for a merchant: he comes with them. */
  private readonly list = new PagedList<GoodsSku, undefined, { companyId?: Id }>({
    end: 'first answer',
    load: async () => {
      const [rows, companyId] = await Promise.all([
        getSimilarDemand({ id: this.id }),
        this.getParam('companyId') || merchantOfRequest(this.id).catch(() => undefined),
      ]);
      return { rows, rest: { companyId } };
    },
  });

  override componentDidMount() {
    this.checkParams(['id'], this.list.refresh);
  }

  private get companyId() {
    return this.list.rest?.companyId;
  }

  private readonly leave = () => this.props.navigation.navigate(this.getParam('from') || 'Tools');

  private open(goods: GoodsSku) {
    this.report(clicks.skuDetail, goods);
    this.goPage('ViewGoodDetail', { companyId: this.companyId, skuId: goods.sku_id });
  }

  private complain(goods: GoodsSku) {
    this.report(clicks.inaccurate, goods);
    this.goPage('ViewGoodFeedBack', { companyId: this.companyId, skuId: goods.sku_id, source: 2 });
  }

  private report(click: number, { sku_id }: GoodsSku) {
    this.clickTrace(click, { comp_id: this.companyId, sku_id });
  }

  override render() {
    return (
      <SalesPage title="相似品推荐" onBack={this.leave}>
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <ProductItem
              type="similar"
              data={item}
              showLine
              onPress={() => this.open(item)}
              onInaccuratePress={isEmpty(this.companyId) ? undefined : () => this.complain(item)}
            />
          )}
        />
      </SalesPage>
    );
  }
}
