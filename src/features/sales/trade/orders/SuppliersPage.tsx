import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { orderOperations } from './operations';
import { type SupplierLine, SupplierLineCard } from './SupplierLineCard';

const { getSupplierList } = callsOf(orderOperations);

interface Params {
  orderId: Id;
  companyId: Id;
}

/** Who delivers the goods of an order. */
export default class SuppliersPage extends PageBase<Params> {
  private readonly lines = new PagedList<SupplierLine>({
    end: 'first answer',
    load: () =>
      getSupplierList({ order_id: this.getParam('orderId'), company_id: this.getParam('companyId') }),
  });

  override componentDidMount() {
    this.checkParams(['companyId', 'orderId'], this.lines.refresh);
  }

  override render() {
    return (
      <SalesPage title="供应商查询" style={{ backgroundColor: colors.white }}>
        <SalesList
          list={this.lines}
          emptyText="暂无供应商信息"
          styles={{ itemSeparator: { height: 12 } }}
          renderItem={({ item }) => <SupplierLineCard item={item} />}
        />
      </SalesPage>
    );
  }
}
