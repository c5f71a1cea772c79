import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { withClass } from './CouponForm';
import { couponForms } from './couponForms';
import { GoodsClassChooser } from './GoodsClassChooser';

interface Params {
  companyId: Id;
}

/** Which class of goods a coupon is for. */
export default class ClassChoicePage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly store = couponForms.of(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  /** Takes this page's place, so that the chosen goods lead back to the form. */
  private readonly search = () =>
    this.props.navigation.replace('SearchCouponGoods', { companyId: this.companyId });

  override render() {
    const { form, change } = this.store;
    return (
      <SalesPage title="选择商品" right="搜索商品" onPressRight={this.search}>
        <GoodsClassChooser
          chosen={form.name}
          onSelect={choice => {
            change(withClass(form, choice));
            this.finishPage();
          }}
        />
      </SalesPage>
    );
  }
}
