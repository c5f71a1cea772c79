/*
 * Offers the ways to settle a complaint about goods and passes the item on to the form page of the
 * chosen one. `kinds` holds the target page, business type and click id of each way; `render`
 * leaves out what doesn't fit and binds the rest to `open`. That method asks the form page for an
 * answer and hands a positive one back to whoever opened this page. Without an item the page shows
 * no lasting choice: it is replaced or left right after mounting.
 */
import { ensureBankCard } from '#/features/sales/earnings/bankCards/shared/bankCard';
import type { Answers, Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import type { AfterSaleApplyItem } from '../records';
import { caseKinds } from '../shared/records';
import { KindChoice } from './KindChoice';

const clicks = salesClickIds.ViewApplyType;

/**
 * Neither `page` nor `business_type` is unique: two entries share the compensation type and two
 * share `ViewReplenishGoods`, so only `name` tells all five apart. `as const` keeps the page names
 * as literal types for `askPage`.
 */
const kinds = [
  {
    name: '退货',
    note: '取回商品，退款给商户',
    page: 'ViewReturnApplay',
    business_type: caseKinds.returnGoods,
    click: clicks.returnGoods,
  },
  {
    name: '赔偿',
    note: '商品不取回，补偿商户',
    page: 'ViewCompensateApply',
    business_type: caseKinds.compensation,
    click: clicks.compensation,
  },
  {
    name: '承诺赔付',
    note: '晚点、缺货、品质等未达到服务承诺',
    page: 'ViewPromiseCompensateApply',
    business_type: caseKinds.compensation,
    click: clicks.compensation,
  },
  {
    name: '换货',
    note: '由您为商户更换商品，之后报销',
    page: 'ViewReplenishGoods',
    business_type: caseKinds.exchange,
    click: clicks.exchange,
  },
  {
    name: '补货',
    note: '由您为商户补齐商品，之后报销',
    page: 'ViewReplenishGoods',
    business_type: caseKinds.replenish,
    click: clicks.replenish,
  },
] as const;

interface Params extends Answers<true> {
  goodContent?: AfterSaleApplyItem;
  orderId?: Id;
  companyId?: Id;
  from?: string;
}

/** Asks what should be done about some goods of an order, or about a case that has to be changed. */
export default class ApplicationKindPage extends PageBase<Params> {
  /**
   * The empty object lets the first render succeed when no goods were passed, before
   * `componentDidMount` moves on.
   */
  private readonly item: AfterSaleApplyItem = this.params?.goodContent ?? {};

  override componentDidMount() {
    // Whoever had to add a bank card first comes back with the order alone.
    const { goodContent, orderId, companyId } = this.params ?? {};
    if (goodContent) return;
    // Replacing rather than opening keeps this page, which has no goods to show, out of the way
    // back.
    if (orderId && companyId) this.props.navigation.replace('ViewApply', { orderId, companyId });
    else this.goBack();
  }

  /**
   * Wrapped in `submitOnce` because the card check and the form page are both awaited, during
   * which a second tap could arrive.
   */
  private readonly open = submitOnce(async ({ page, business_type, click }: (typeof kinds)[number]) => {
    this.clickTrace(click, { comp_id: this.item.company_id });
    // What the salesperson buys himself is paid back to his card.
    if (page === 'ViewReplenishGoods' && !(await ensureBankCard(this))) return;
    const { order_id, company_id } = this.item;
    // The chosen `business_type` is written after the spread, so it overrides one the item already
    // had. A `return_id` in the item travels along, which is how the form can tell a changed case
    // from a new one.
    const isFiled = await this.askPage(page, {
      item: { ...this.item, business_type },
      formData: { order_id, company_id },
      from: this.params?.from,
    });
    // When the form is left without filing, this page stays open for another choice.
    if (isFiled) this.handBack(isFiled);
  });

  override render() {
    // A case can't become one about a promise.
    const offered = kinds.filter(
      ({ page }) => !(this.item.return_id && page === 'ViewPromiseCompensateApply'),
    );
    return (
      <KindChoice
        item={this.item}
        kinds={offered.map(kind => ({ ...kind, onPress: () => this.open(kind) }))}
      />
    );
  }
}
