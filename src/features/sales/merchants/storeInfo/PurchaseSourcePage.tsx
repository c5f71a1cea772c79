import type { Answers, Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { ChoicePage } from '../../blocks/choice/ChoicePage';
import type { NameMap } from '../merchantDetail/shared/companyDetail';

const clicks = salesClickIds.PurchaseSourceEdit;

interface Params extends Answers<NameMap> {
  companyId?: Id;
  offered?: NameMap;
  chosen?: NameMap;
}

/** Asks where a merchant buys. */
export default class PurchaseSourcePage extends PageBase<Params> {
  private report(click: number) {
    this.clickTrace(click, { comp_id: this.getParam('companyId') });
  }

  override render() {
    const { offered = {}, chosen = {} } = this.params ?? {};
    return (
      <ChoicePage<string>
        multiple
        title="采购来源"
        heading="采购来源"
        submitText="确定"
        options={Object.entries(offered as NameMap).map(([value, label]) => ({ value, label }))}
        preset={Object.keys(chosen).filter(code => code in offered)}
        onBack={() => {
          this.report(clicks.back);
          this.goBack();
        }}
        onSubmit={sources => {
          this.report(clicks.comfirm);
          // The codes are numbers, which a record keeps in their order.
          this.handBack(Object.fromEntries(sources.map(({ value, label }) => [value, label])));
        }}
      />
    );
  }
}
