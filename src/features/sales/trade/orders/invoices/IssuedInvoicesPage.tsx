/*
 * Lists the invoices issued for one application under a band with their number and sum. Sum and
 * list are asked for separately with the same two keys, so the band can fill before or after the
 * rows. A press goes to the picture of an electronic invoice or to the track of the letter with a
 * paper one.
 */
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { InvoiceItem } from './InvoiceItem';
import { invoiceOperations } from './operations';
import { type IssuedInvoice, isElectronic } from './records';
import { SumBand } from './SumBand';

const { getInvoiceList, getInvoiceMoney } = callsOf(invoiceOperations);

interface Params {
  companyId: Id;
  id: Id;
}

/** The invoices that were issued for an application. */
export default class IssuedInvoicesPage extends PageBase<Params> {
  /**
   * Stands above the fields that use it, as class fields are set in the order they are written.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly sum = new Answer(() => getInvoiceMoney(this.application));
  private readonly invoices = new PagedList<IssuedInvoice>({
    idOf: ({ id }) => id,
    load: async ({ pageNum, pageSize }) =>
      (await getInvoiceList({ ...this.application, page: pageNum, pageSize })).invoice_datas,
  });

  /**
   * Both requests take their keys from here, which keeps the sum and the rows about the same
   * application.
   */
  private get application() {
    return { company_id: this.companyId, id: this.getParam('id') };
  }

  override componentDidMount() {
    this.checkParams(['companyId', 'id'], () => {
      this.keepFresh(this.sum);
      this.sum.refresh();
      this.invoices.refresh();
    });
  }

  private readonly open = (invoice: IssuedInvoice) => {
    const { id, invoice_pic_url: picUrl, delivery_number } = invoice;
    const { companyId } = this;
    if (isElectronic(invoice)) this.goPage('InvoiceDetail', { companyId, id, picUrl });
    else this.goPage('InvoiceLogistics', { companyId, id, deliveryNumber: delivery_number || '-1' });
  };

  override render() {
    // There is no value until the sum is answered, and the count shows as a dash till then.
    const { value: sum } = this.sum;
    return (
      <DarkPage title="开具发票">
        <SumBand text={`开具发票数量  ${sum?.count ?? '-'}张`} sum={sum} />
        <SalesList
          list={this.invoices}
          emptyText="暂无数据"
          renderItem={({ item }) => <InvoiceItem info={item} onClick={() => this.open(item)} />}
        />
      </DarkPage>
    );
  }
}
