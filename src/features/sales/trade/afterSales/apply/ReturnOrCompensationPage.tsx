import { PageBase } from '#/shell/sales/PageBase';
import { KindChoice } from './KindChoice';

/** Asks whether goods of an order are sent back or paid for. */
export default class ReturnOrCompensationPage extends PageBase {
  private readonly isKnown = this.checkParams(['item', 'formData', 'company_id']);

  private open(page: 'ViewReturnApplay' | 'ViewCompensateApply') {
    const { item, formData } = this.params ?? {};
    this.goPage(page, { item, formData });
  }

  override render() {
    if (!this.isKnown) return null;
    return (
      <KindChoice
        item={this.getParam('item')}
        kinds={[
          { name: '退货', onPress: () => this.open('ViewReturnApplay') },
          { name: '赔偿', onPress: () => this.open('ViewCompensateApply') },
        ]}
        onBack={this.goBack}
      />
    );
  }
}
