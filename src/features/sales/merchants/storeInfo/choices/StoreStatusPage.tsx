import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import type { Answers, Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import type { ChosenMerchant } from '../../merchantSearch/shared/chooseMerchant';
import { StatusForm } from '../../merchantSearch/shared/StatusForm';
import { storeInfoOperations } from '../operations';
import { optionsOf, StoreStatus } from '../records';

const { getFormConfig } = callsOf(storeInfoOperations);

interface Answer {
  status: Id;
  double?: ChosenMerchant;
  text: string;
}

interface Params extends Answers<Answer> {
  companyId: Id;
  list?: ChoiceOption<Id>[];
}

/** Asks how a store does, whether it is another one's double, or what else is the matter with it. */
export default class StoreStatusPage extends PageBase<Params> {
  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  /** A link names the store alone. */
  private readonly loadStates = async () => optionsOf((await getFormConfig()).unit_status_options);

  override render() {
    const { list = [] } = this.params ?? {};
    return (
      <StatusForm
        page={this}
        companyId={this.getParam('companyId')}
        title="营业状态"
        heading="请选择营业状态"
        options={list.length > 0 ? list : this.loadStates}
        duplicate={StoreStatus.double}
        other={StoreStatus.other}
        question="若不是以上状态，请填写其他状态"
        maxLength={30}
        onSubmit={async ({ value: status }, double, text) => this.handBack({ status, double, text })}
      />
    );
  }
}
