/*
 * Lets a salesperson report a problem with one merchant by choosing a reason from a fixed list.
 * The choice is kept as an index into that list, and two of the reasons ask for more: the first
 * for the merchant that is duplicated, the last for words of the user's own. The form counts as
 * complete once the chosen reason has what it needs. On submit the user confirms, the index is
 * turned into the service's type and text, and the running call is handed on together with the
 * merchant.
 */
import { StyleSheet, Text } from 'react-native';
import { confirm } from '#/common-components/popups';
import { Form } from '#/common-components/sales/Form';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { ChoiceCard } from '../blocks/choice/ChoiceCard';
import { FieldCard } from '../blocks/formRows/FieldCard';
import { FormPage } from '../blocks/formRows/FormPage';
import { merchantOf } from '../merchantDetail/shared/merchants';
import type { ChosenMerchant } from '../merchantSearch/shared/chooseMerchant';
import { DuplicateMerchant } from '../merchantSearch/shared/DuplicateMerchant';
import { businessStatusOperations } from './operations';
import { sendReport } from './sendReport';

const { saveApply } = callsOf(businessStatusOperations);

/** The service knows several reasons by the same number; their words go along. */
const reasons = [
  { label: '重复注册', type: 1 },
  { label: '商户倒闭', type: 4 },
  { label: '店铺转让', type: 4 },
  { label: '暂停营业', type: 3 },
  { label: '竞对', type: 6 },
  { label: '找不到门店', type: 2 },
  { label: '恶意投诉', type: 6 },
  { label: '索要优惠券', type: 6 },
  { label: '其他', type: 2 },
].map((reason, value) => ({ ...reason, value }));
/**
 * Both constants are places in the list above, so a new reason must go between the first and the
 * last entry or these have to change with it.
 */
const DUPLICATE = 0;
const OTHER = reasons.length - 1;

interface State {
  /**
   * The index of the reason, not its type: types 2, 4 and 6 occur more than once and couldn't tell
   * which entry was chosen.
   */
  chosen?: number;
  other: string;
  duplicate?: ChosenMerchant;
}

/** Asks what is wrong with a merchant. */
export default class ReportPage extends PageBase<object, State> {
  override state: State = { other: '' };

  private readonly companyId = this.getParam('companyId');
  /**
   * Fields are set in the order they are written, so the id has to stand above the merchant that
   * is looked up by it.
   */
  private readonly merchant = merchantOf(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => {});
  }

  private get isComplete() {
    // Only the chosen reason's extra input counts. Text or a merchant entered under another reason
    // stays in the state but neither completes the form nor is sent. Blanks alone don't count as
    // text.
    const { chosen, other, duplicate } = this.state;
    if (chosen === DUPLICATE) return duplicate !== undefined;
    if (chosen === OTHER) return other.trim() !== '';
    return chosen !== undefined;
  }

  private readonly submit = async () => {
    if (!(await confirm('确定要提交？', { yesFirst: true }))) return;
    // Read after the confirmation, so the state of that moment is sent. The default keeps the
    // index a number where nothing is chosen.
    const { chosen = OTHER, other, duplicate } = this.state;
    const { type, label } = reasons[chosen];
    // Index 2 sends type 4 with its label, index 8 sends type 2 with the typed text. Spreading
    // false adds no key, so the repeated id goes along for index 0 alone.
    const sent = saveApply({
      company_id: this.companyId,
      type,
      reason: chosen === OTHER ? other : label,
      ...(chosen === DUPLICATE && { repeat_company_ids: [duplicate?.company_id] }),
    });
    await sendReport(this, this.merchant, sent);
  };

  override render() {
    const { chosen, other, duplicate } = this.state;
    return (
      <FormPage title="商户提报" isComplete={this.isComplete} onBack={this.goBack} onSubmit={this.submit}>
        <ChoiceCard
          heading="请选择提报状态"
          options={reasons}
          chosen={chosen === undefined ? [] : [chosen]}
          onChange={([next]) => this.setState({ chosen: next })}
        />
        {chosen === DUPLICATE && (
          <DuplicateMerchant
            page={this}
            merchant={duplicate}
            onChoose={merchant => this.setState({ duplicate: merchant })}
          />
        )}
        {chosen === OTHER && (
          <FieldCard title="若不是以上原因，请填写其他原因">
            <Text style={styles.hint}>（如：恶意退货、套用优惠券等）</Text>
            <Form.TextArea
              value={other}
              maxLength={100}
              placeholder="请输入不超过100字内容"
              showIcon={false}
              onGetText={text => this.setState({ other: text })}
            />
          </FieldCard>
        )}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({ hint: { marginBottom: 12, fontSize: 12, color: '#999999' } });
