import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import type { AfterSaleApplyItem, CaseOrder } from '../records';
import { KindChoice } from './KindChoice';

interface Params {
  item: AfterSaleApplyItem;
  formData: CaseOrder;
  company_id: Id;
}

/** Asks whether goods of an order are sent back or paid for. */
export default class ReturnOrCompensationPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['item', 'formData', 'company_id']);

  private async open(page: 'ViewReturnApplay' | 'ViewCompensateApply') {
    const { item, formData } = this.params ?? {};
    if (await this.askPage(page, { item, formData })) this.finishPage();
  }

  override render() {
    if (!this.isKnown) return null;
    return (
      <KindChoice
        item={this.params?.item ?? {}}
        kinds={[
          { name: '退货', onPress: () => this.open('ViewReturnApplay') },
          { name: '赔偿', onPress: () => this.open('ViewCompensateApply') },
        ]}
      />
    );
  }
}
