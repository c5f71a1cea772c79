import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import type { GoodsLine } from '#/ui/sales/cards/SalesOrder/goodsLine';
import { leaveCase } from '../shared/leaveCase';
import { CompensationRows } from './CompensationRows';
import { CompensationSection } from './CompensationSection';
import { type CaseParams, caseKeysOf } from './caseKeys';
import { OrderedGoods } from './OrderedGoods';
import { BY_COUPON } from './Payment';
import type { GoodsCompensation } from './records';
import { joined } from './texts';

interface Params extends CaseParams {
  itemDict?: GoodsLine;
}

/** What a merchant got for one kind of goods in an order. */
export default class GoodsCompensationPage extends PageBase<Params> {
  private readonly keys = caseKeysOf(this.params);
  private readonly goods: GoodsLine = this.getParam('itemDict') || {};

  override componentDidMount() {
    this.whenBackPressed(this.leave);
  }

  private readonly leave = () => leaveCase(this, this.keys.company_id);

  private readonly renderRow = (row: GoodsCompensation) => {
    const { item = {}, company_name: name, company_id: id, company_phone: phone } = row;
    const { pic, name: goodsName, format } = this.goods;
    return (
      <CompensationSection
        compensation={row}
        title={item.status_text}
        note={item.status_msg}
        paid={item.comp_amount}
        method={row.type_name}
        coupons={item.type_name === BY_COUPON ? item.coupon_info : undefined}
        promise={row.compensate_promise_type_name}
        quantity={joined(item.real_compensate_num, item.sku_price_unit)}
        amount={item.amount}
      >
        <OrderedGoods
          merchant={{ name, id, phone }}
          orderId={item.order_id}
          goods={{ pic, name: goodsName, format }}
        />
      </CompensationSection>
    );
  };

  override render() {
    return (
      <SalesPage title="赔偿详情" onBack={this.leave}>
        <CompensationRows of={this.keys} renderRow={this.renderRow} />
      </SalesPage>
    );
  }
}
