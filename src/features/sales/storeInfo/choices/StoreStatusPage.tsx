import { Form } from '#/common-components/sales/Form';
import { isEmpty } from '#/platform/functions';
import { PageBase } from '#/shell/sales/PageBase';
import { ChoiceCard } from '../../blocks/choice/ChoiceCard';
import { FieldCard } from '../../blocks/formRows/FieldCard';
import { FormPage } from '../../blocks/formRows/FormPage';
import type { ChosenMerchant } from '../../merchantSearch/shared/chooseMerchant';
import { DuplicateMerchant } from '../../merchantSearch/shared/DuplicateMerchant';
import { type Id, StoreStatus } from '../records';

interface State {
  status?: Id;
  /** The merchant that this one doubles. */
  double?: ChosenMerchant;
  text: string;
}

/** Asks how a store does, whether it is another one's double, or what else is the matter with it. */
export default class StoreStatusPage extends PageBase<object, State> {
  override state: State = { text: '' };

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly submit = async () => {
    const { status, double, text } = this.state;
    const { list = [], callback } = this.params ?? {};
    callback?.(
      list.find(({ value }: { value: Id }) => value === status),
      double,
      text,
    );
    this.goBack();
  };

  override render() {
    const { status, double, text } = this.state;
    const isDouble = Number(status) === StoreStatus.double;
    const isOther = Number(status) === StoreStatus.other;
    return (
      <FormPage
        title="营业状态"
        onBack={this.goBack}
        isComplete={status !== undefined && (!isDouble || Boolean(double)) && (!isOther || !isEmpty(text))}
        onSubmit={this.submit}
      >
        <ChoiceCard
          heading="请选择营业状态"
          options={this.getParam('list') || []}
          chosen={status === undefined ? [] : [status]}
          onChange={([chosen]: Id[]) => this.setState({ status: chosen })}
        />
        {isDouble && (
          <DuplicateMerchant
            page={this}
            merchant={double}
            onChoose={merchant => this.setState({ double: merchant })}
          />
        )}
        {isOther && (
          <FieldCard title="若不是以上状态，请填写其他状态">
            <Form.TextArea
              value={text}
              maxLength={30}
              placeholder="请输入不超过30字内容"
              showIcon={false}
              onGetText={typed => this.setState({ text: typed })}
            />
          </FieldCard>
        )}
      </FormPage>
    );
  }
}
