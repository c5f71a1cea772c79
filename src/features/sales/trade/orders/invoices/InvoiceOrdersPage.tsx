import { DarkPage } from '#/features/sales/blocks/DarkPage';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { InvoiceOrderBlock } from './InvoiceOrderBlock';
import { invoiceOperations } from './operations';
import type { InvoiceOrder } from './records';
import { SumBand } from './SumBand';

const { getOrderList, getOrderMoney } = callsOf(invoiceOperations);

interface Params {
  companyId: Id;
  id: Id;
  type: string | number;
}

interface State {
  /** The order that shows all its lines. */
  expanded?: Id;
}

/** The orders that an application for invoices is about. */
export default class InvoiceOrdersPage extends PageBase<Params, State> {
  override state: State = {};

  private readonly sum = new Answer(() => getOrderMoney(this.application));
  private readonly orders = new PagedList<InvoiceOrder>({
    idOf: ({ order_id }) => order_id,
    load: ({ pageNum, pageSize }) => getOrderList({ ...this.application, page: pageNum, pageSize }),
  });

  private get application() {
    const [company_id, id, type] = this.getParam(['companyId', 'id', 'type']);
    return { company_id, id, type };
  }

  override componentDidMount() {
    this.checkParams(['companyId', 'id', 'type'], () => {
      this.keepFresh(this.sum);
      this.sum.refresh();
      this.orders.refresh();
    });
  }

  override render() {
    const { expanded } = this.state;
    const { value: sum } = this.sum;
    return (
      <DarkPage title="申请发票订单">
        <SumBand text={`订单数量 ${sum?.count ?? '-'}`} sum={sum} />
        <SalesList
          list={this.orders}
          emptyText=""
          renderItem={({ item }) => (
            <InvoiceOrderBlock
              order={item}
              isExpanded={item.order_id === expanded}
              onExpand={() => this.setState({ expanded: item.order_id })}
            />
          )}
        />
      </DarkPage>
    );
  }
}
