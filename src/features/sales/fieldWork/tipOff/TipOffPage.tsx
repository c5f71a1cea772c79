import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Form } from '#/ui/sales/Form';
import { Item } from '#/ui/sales/formRows/Item';
import { FormPage } from '../../blocks/formRows/FormPage';
import { ChoiceSection } from './ChoiceSection';
import { tipOffOperations } from './operations';
import type { TipOffAnswer } from './records';

const { getRevelationInfo, submitRevelationInfo } = callsOf(tipOffOperations);

const sections = [
  { name: 'object', title: '爆料对象', multiple: false, maxLength: 20 },
  { name: 'content', title: '爆料内容', multiple: true, maxLength: 500 },
  { name: 'source', title: '信息来源', multiple: true, maxLength: 20 },
] as const;

/** As the questions look, without their asterisk. */
const card = { titleStyle: { fontSize: 14 }, showTag: false, style: { paddingRight: 16 } };

interface Params {
  entryPage?: string;
}

interface State {
  answers: Record<(typeof sections)[number]['name'], TipOffAnswer[]>;
  companyName: string;
  companyId: string;
  /** Ids of the stored pictures; missing until there was one. */
  images?: string[];
}

const isAnswered = (answers: TipOffAnswer[]) =>
  answers.length > 0 && answers.every(({ value }) => value === undefined || !isEmpty(value));

/** Passes on what a salesperson has learnt of the market. */
export default class TipOffPage extends PageBase<Params, State> {
  override state: State = {
    answers: { object: [], content: [], source: [] },
    companyName: '',
    companyId: '',
  };

  private restored: Promise<unknown> | undefined;

  override componentDidMount() {
    this.restored = this.keepState('tip-off', 'answers', 'companyName', 'companyId', 'images');
  }

  /** The choices hold what is chosen themselves: they begin with what was left behind. */
  private readonly load = async () => {
    const choices = await getRevelationInfo();
    await this.restored;
    return choices;
  };

  private readonly submit = async () => {
    const { answers, companyName, companyId, images } = this.state;
    this.clickTrace(salesClickIds.ViewRevelation.submit);
    const thanks = await submitRevelationInfo({
      ...answers,
      object: answers.object[0],
      company_id: companyId,
      company_name: companyName,
      img_url: images,
      entry_page: this.getParam('entryPage') || 'unknown',
    });
    nativeBridge.showToast(thanks);
    this.finishPage();
  };

  private renderMerchant() {
    const { companyName, companyId } = this.state;
    return (
      <Form.Card {...card} title="涉及商户">
        <View style={styles.rows}>
          <Item
            title="商户名称"
            editable
            showLine
            maxLength={20}
            placeholder="请提供爆料相关的商户名称"
            value={companyName}
            onChangeText={name => this.setState({ companyName: name })}
          />
          <Item
            title="商户ID"
            editable
            maxLength={20}
            keyboardType="numeric"
            placeholder="请提供爆料相关的商户id"
            value={companyId}
            onChangeText={id => {
              if (/^\d*$/.test(id)) this.setState({ companyId: id });
            }}
          />
        </View>
      </Form.Card>
    );
  }

  override render() {
    const { answers, companyName, companyId, images = [] } = this.state;
    return (
      <FormPage
        title="我要爆料"
        load={this.load}
        hasInput={[...Object.values(answers), companyName, companyId, images].some(input => !isEmpty(input))}
        isComplete={Object.values(answers).every(isAnswered)}
        onSubmit={this.submit}
      >
        {choices => (
          <>
            <Text style={styles.hint}>
              根据您提供的有效资料，公司可能提供更多优惠价格、活动等等进行支持！
            </Text>
            {sections
              .filter(({ name }) => !isEmpty(choices[name]))
              .map(({ name, ...section }) => (
                <ChoiceSection
                  key={name}
                  {...section}
                  choices={choices[name] ?? []}
                  answers={answers[name]}
                  onChange={chosen =>
                    this.setState(latest => ({ answers: { ...latest.answers, [name]: chosen } }))
                  }
                />
              ))}
            {this.renderMerchant()}
            <Form.Card {...card} title="图片资料">
              <View style={styles.images}>
                <ImageUploader
                  maxCount={9}
                  desc="为了您的爆料能够更快被关注到，如有DM单、优惠信息等图片资料请进行上传！"
                  value={images}
                  onChange={ids => this.setState({ images: ids })}
                />
              </View>
            </Form.Card>
          </>
        )}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  hint: { paddingHorizontal: 16, fontSize: 12, lineHeight: 18, color: colors.grey },
  /** They bring their own space at the sides. */
  rows: { marginHorizontal: -16 },
  images: { paddingVertical: 16 },
});
