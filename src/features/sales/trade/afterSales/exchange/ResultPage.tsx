/*
 * Tells how a step of an exchange or replenishment went and offers the next one. The type
 * parameter picks an entry of results; an entry with a kind leads on to the reimbursement form,
 * the others to the case. A claimed payment without its collected amount is not believed: the page
 * then draws nothing and gives way to the case. While the service is still making the task,
 * CreationWait lies on the page until endWait is called.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type Figure, money } from '#/platform/numbers';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { commonStyles } from '#/ui/sales/commonStyles';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { COLLECTED } from '../shared/collectPayment';
import type { ExchangeItem } from '../shared/records';
import { CreationWait } from './CreationWait';

const clicks = salesClickIds.ViewApplySuccess;

interface Result {
  title?: string;
  tip: string;
  /** Of an application, whose costs are still to be claimed. */
  kind?: '换货' | '补货';
}

/**
 * Also the key of its entry below, and the one type that needs proof.
 */
const PAID = 2;

/**
 * Looked up by text, since object keys are texts: both 3 and "3" find the same entry. An unknown
 * type finds none and gets the default title without a tip.
 */
const results: Record<string, Result | undefined> = {
  1: { tip: '已收到报销单，等待财务报销' },
  [PAID]: { title: '收款成功', tip: '商户已完成换货款支付，已收到报销单，等待财务报销' },
  3: { tip: '换货信息已提交，请继续填写报销信息', kind: '换货' },
  4: { tip: '补货信息已提交，请继续填写报销信息', kind: '补货' },
};

interface Params {
  type?: string | number;
  /** Of who comes from the cashier. */
  [COLLECTED]?: Figure;
  item?: ExchangeItem;
  from?: string;
  /** The service is still making a task of the application. */
  isBeingMade?: boolean;
}

/** What a step of an exchange or a replenishment has come to, and the way to the next one. */
export default class ResultPage extends PageBase<Params, { isBeingMade: boolean }> {
  /**
   * Only the starting value comes from the parameter; endWait changes both later.
   */
  override state = { isBeingMade: Boolean(this.params?.isBeingMade) };
  private readonly type = String(this.getParam('type'));
  private readonly item: ExchangeItem = this.params?.item ?? {};

  private readonly collected = this.params?.[COLLECTED];
  /** Only the case itself can say so to who comes by a message or a link. */
  private readonly isUnproven = this.type === String(PAID) && this.collected === undefined;

  override componentDidMount() {
    // Leaves before the tracer and the pan setting are touched, so nothing has to be undone.
    if (this.isUnproven) {
      this.openCase();
      return;
    }
    addPageTracer(this, { comp_id: this.item.company_id });
    // Whatever is switched off here must be switched on again when the page goes, as the setting
    // belongs to the app's host and not to this page.
    nativeBridge.supportPan(false);
    this.untilUnmount(() => nativeBridge.supportPan(true));
  }

  /**
   * The parameter is cleared along with the state because the state starts from it: a page built
   * again from its old parameters would otherwise wait for a task already made.
   */
  private readonly endWait = () => {
    this.addParams({ isBeingMade: false });
    this.setState({ isBeingMade: false });
  };

  /**
   * Finishes this page rather than covering it, so the form takes its place.
   */
  private readonly claim = (kind: string) => {
    this.clickTrace(clicks.reimbursement, { button_name: kind });
    this.finishPage('ViewReplenishInfo', { item: this.item });
  };

  private readonly openCase = () => {
    // Only applications have a kind, so the click is traced for types 3 and 4 but not when a
    // payment or a claim leads to the case.
    const { kind } = results[this.type] ?? {};
    if (kind) this.clickTrace(clicks.detail, { comp_id: this.item.company_id, button_name: `${kind}详情` });
    this.finishPage('ViewReplenishDetail', { item: this.item, from: this.params?.from });
  };

  override render() {
    // Avoids a glimpse of the success message before componentDidMount has opened the case.
    if (this.isUnproven) return null;
    // The title is given only for a payment; the other types share the default. The amount below
    // is compared with undefined, so a collected 0 would still be shown.
    const { title = '提交成功', tip, kind } = results[this.type] ?? {};
    return (
      <View style={[commonStyles.page, styles.page]}>
        <StaticIcon icon="icon/success" size={60} />
        <Text style={styles.title}>{title}</Text>
        {this.collected !== undefined && <Text style={styles.amount}>¥{money(this.collected)}</Text>}
        <Text style={[styles.tip, this.type === '1' && styles.mainTip]}>{tip}</Text>
        <View style={styles.buttons}>
          {kind ? (
            <Button type="primary" style={styles.button} onPress={() => this.claim(kind)}>
              去报销
            </Button>
          ) : (
            <Button type="primary" style={styles.button} onPress={this.openCase}>
              完成
            </Button>
          )}
          <Button style={[styles.button, styles.outlined]} textStyle={styles.link} onPress={this.openCase}>
            查看详情
          </Button>
        </View>
        {this.state.isBeingMade && <CreationWait title={`正在创建${kind}任务单`} onDone={this.endWait} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  title: { fontSize: 20, fontWeight: 'bold', color: colors.blue },
  amount: { fontSize: 32, fontWeight: 'bold', color: colors.ink },
  tip: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.grey },
  mainTip: { fontSize: 16, color: colors.ink },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 24 },
  button: { width: 120 },
  outlined: { borderWidth: 1, borderColor: colors.blue, backgroundColor: 'transparent' },
  link: { color: colors.blue },
});
