import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import type { ChosenMerchant } from '../../merchantSearch/shared/chooseMerchant';
import { StatusForm } from '../../merchantSearch/shared/StatusForm';
import { StoreStatus } from '../records';

interface Params {
  companyId: Id;
  callback?: (status: ChoiceOption<Id>, double: ChosenMerchant | undefined, text: string) => void;
  list?: ChoiceOption<Id>[];
}

/** Asks how a store does, whether it is another one's double, or what else is the matter with it. */
export default class StoreStatusPage extends PageBase<Params> {
  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly submit = async (
    status: ChoiceOption<Id>,
    double: ChosenMerchant | undefined,
    text: string,
  ) => {
    this.params?.callback?.(status, double, text);
    this.goBack();
  };

  override render() {
    return (
      <StatusForm
        page={this}
        title="营业状态"
        heading="请选择营业状态"
        options={this.getParam('list') || []}
        duplicate={StoreStatus.double}
        other={StoreStatus.other}
        question="若不是以上状态，请填写其他状态"
        maxLength={30}
        onSubmit={this.submit}
      />
    );
  }
}
