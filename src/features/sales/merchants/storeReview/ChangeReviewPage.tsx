import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { ScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { List } from '#/ui/sales/formRows/List';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BottomBtn } from '../../blocks/BottomBtn';
import { DetailCard } from '../../blocks/facts/DetailCard';
import { LabelledRow } from '../../blocks/facts/LabelledRow';
import { isOpen, type Rejection, Result, type StoreReview } from './records';
import { loadReview, type ReviewParams, sendReview, showMove } from './review';
import { Verdict } from './Verdict';

interface State {
  isRight: boolean;
  rejection: Rejection;
}

/** Asks whether the new name and address of a merchant are right. */
export default class ChangeReviewPage extends PageBase<ReviewParams, State> {
  override state: State = { isRight: true, rejection: {} };

  private readonly companyId = this.getParam('companyId');

  private readonly loaded = new Answer(() => loadReview(this.params));

  override componentDidMount() {
    this.checkParams(['companyId'], this.loaded.refresh);
    this.keepState(`changed store ${this.companyId}/${this.getParam('task_id')}`);
  }

  private readonly submit = submitOnce(async (review: StoreReview) => {
    const { isRight, rejection } = this.state;
    const status = isRight ? Result.passed : Result.rejected;
    if (!(await sendReview({ companyId: this.companyId, review, status, evidence: rejection }))) return;
    // Who goes while he is told so loses nothing.
    this.setState({ rejection: {} });
    await nativeBridge.showToast('提交成功', 'success');
    this.finishPage();
  });

  private readonly renderReview = (review: StoreReview) => {
    if (!isOpen(review)) return <EmptyPlaceholder tip="没有待审核信息" />;
    const { isRight, rejection } = this.state;
    const { modify = {}, no_verify_reason } = review;
    return (
      <>
        <ScrollView contentContainerStyle={styles.cards}>
          <DetailCard title={modify.target_name || modify.base_name}>
            <View style={styles.line}>
              <StaticIcon icon="icon/icon_shop_b" />
              <Text style={styles.address}>{modify.target_address}</Text>
            </View>
          </DetailCard>
          <List title="原商户信息">
            <DetailCard>
              <LabelledRow label="商户名称:" value={modify.base_name} />
              <LabelledRow label="商户地址:" value={modify.base_address} />
              <LabelledRow
                label="相距:"
                value={modify.distance}
                link={{ text: '查看地图', onPress: () => showMove(this.goPage, modify) }}
              />
            </DetailCard>
          </List>
          <Verdict
            isRight={isRight}
            rejection={rejection}
            reasons={no_verify_reason}
            describe="请填写其他描述"
            onChange={(next, changed) => this.setState({ isRight: next, rejection: changed })}
          />
        </ScrollView>
        <BottomBtn text="提交" onPress={() => this.submit(review)} />
      </>
    );
  };

  override render() {
    const hasInput = !isEmpty(this.state.rejection.op_desc) && isOpen(this.loaded.value);
    return (
      <SalesPage title="确认商户信息变更" hasInput={hasInput}>
        <AnswerView answer={this.loaded}>{this.renderReview}</AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: 12, paddingBottom: 12 },
  line: { flexDirection: 'row', gap: 12 },
  address: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
