import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { InvoiceOrderBlock } from './InvoiceOrderBlock';
import { invoiceOperations } from './operations';
import { SumBand } from './parts';
import type { InvoiceOrder, InvoiceSum } from './records';

const { getOrderList, getOrderMoney } = callsOf(invoiceOperations);

interface Params {
  companyId: Id;
  id: Id;
  type: string | number;
}

interface State {
  sum: InvoiceSum;
  /** The order that shows all its lines. */
  expanded?: Id;
}

/** The orders that an application for invoices is about. */
export default class InvoiceOrdersPage extends PageBase<Params, State> {
  override state: State = { sum: {} };

  private readonly orders = new PagedList<InvoiceOrder>({
    idOf: ({ order_id }) => order_id,
    load: ({ pageNum, pageSize }) => {
      const [company_id, id, type] = this.getParam(['companyId', 'id', 'type']);
      const application = { company_id, id, type };
      if (pageNum === 1)
        getOrderMoney(application)
          .then(sum => this.setState({ sum }))
          .catch(reportFault);
      return getOrderList({ ...application, page: pageNum, pageSize });
    },
  });

  override componentDidMount() {
    this.checkParams(['companyId', 'id', 'type'], this.orders.refresh);
  }

  override render() {
    const { sum, expanded } = this.state;
    return (
      <SalesPage title="申请发票订单">
        <SumBand text={`订单数量 ${sum.count ?? 0}`} sum={sum} />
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
      </SalesPage>
    );
  }
}
