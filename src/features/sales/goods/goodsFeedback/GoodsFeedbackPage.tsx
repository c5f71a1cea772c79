import { View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { withPoint } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { Tip } from '#/ui/common/display/Tip';
import { Item } from '#/ui/sales/formRows/Item';
import { FeedbackForm } from './FeedbackForm';
import { type GoodsFeedback, goodsFeedbackOperations } from './operations';

const { skuFeedback } = callsOf(goodsFeedbackOperations);

const problems = [
  { value: 1, label: '商品价格' },
  { value: 2, label: '商品质量' },
  { value: 3, label: '推荐不准' },
];
const channels = [
  { value: 1, label: '竞对产品' },
  { value: 2, label: '超市' },
  { value: 3, label: '菜市场' },
  { value: 4, label: '供应商' },
  { value: 0, label: '其他渠道' },
];

const emptyForm: GoodsFeedback = {
  feedbackType: '',
  purchaseChannel: '',
  purchasePrice: '',
  purchaseCount: '',
  goodsDemand: '',
  remark: '',
};

const textRows = [
  { name: 'purchasePrice', title: '购买单价', placeholder: '请填写商户的进货单价' },
  {
    name: 'purchaseCount',
    title: '购买数量',
    placeholder: '请填写数量',
    keyboardType: 'numeric',
    selectTextOnFocus: true,
  },
  { name: 'goodsDemand', title: '商品需求', placeholder: '例：肉类7分瘦3分肥/菜类精品菜' },
] as const;

const isFigure = (text: string) => /^\d+(\.\d+)?$/.test(text);

/** What has to be corrected before the feedback can be sent. */
function faultOf({ purchasePrice, purchaseCount }: GoodsFeedback) {
  if (!isEmpty(purchasePrice) && !isFigure(purchasePrice)) return '购买单价必须是数字';
  const isCount = isFigure(purchaseCount) && Number.isInteger(Number(purchaseCount));
  return isEmpty(purchaseCount) || isCount ? undefined : '购买数量必须是整数';
}

interface Params {
  companyId: Id;
  skuId: Id;
  source?: string | number;
}

/** Reports what is wrong with goods for a merchant, and how he buys them now. */
export default class GoodsFeedbackPage extends PageBase<Params, GoodsFeedback> {
  override state = emptyForm;

  override componentDidMount() {
    this.checkParams(['companyId', 'skuId'], ({ companyId, skuId }) =>
      this.keepState(`feedback of ${companyId} on goods ${skuId}`),
    );
  }

  private readonly submit = async () => {
    const feedback = { ...this.state, purchasePrice: withPoint(this.state.purchasePrice) };
    const fault = faultOf(feedback);
    if (fault) {
      nativeBridge.showToast(fault);
      return;
    }
    const { companyId = '', skuId = '', source: feedbackSource = '' } = this.params ?? {};
    await skuFeedback({ companyId, skuId, feedbackSource, ...feedback });
    nativeBridge.showToast('提交成功，预计24小时内反馈', 'success');
    this.finishPage();
  };

  private renderPurchase() {
    const { purchaseChannel } = this.state;
    return (
      <View>
        <Item
          title="购买渠道"
          showArrow
          showLine
          placeholder="请选择商户的进货渠道"
          value={channels.find(({ value }) => value === purchaseChannel)?.label}
          pickerData={channels}
          pickerValue={purchaseChannel}
          onPickerOk={([value = '']) => this.setState({ purchaseChannel: value })}
        />
        {textRows.map(({ name, ...row }, index) => (
          <Item
            key={name}
            {...row}
            editable
            showLine={index < textRows.length - 1}
            value={this.state[name]}
            onChangeText={text => this.setState({ [name]: text } as Pick<GoodsFeedback, typeof name>)}
          />
        ))}
      </View>
    );
  }

  override render() {
    const { feedbackType, remark } = this.state;
    return (
      <FeedbackForm
        title="商品反馈"
        closes
        hasInput={!Object.values(this.state).every(isEmpty)}
        header={<Tip type="waiting" title="我们会根据您反馈的商品问题进行治理" />}
        isComplete={!isEmpty(feedbackType)}
        onSubmit={this.submit}
        problems={{
          title: '请选择问题类型',
          options: problems,
          value: feedbackType,
          onChange: value => this.setState({ feedbackType: value }),
        }}
        remark={{ title: '备注', value: remark, onChange: text => this.setState({ remark: text }) }}
      >
        {this.renderPurchase()}
      </FeedbackForm>
    );
  }
}
