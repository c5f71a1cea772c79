import { StyleSheet, Text, View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { StatusBanner } from '#/features/sales/blocks/facts/StatusBanner';
import { isEmpty, same } from '#/platform/functions';
import { money } from '#/platform/numbers';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer, setPageName } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { AfterSale } from '#/ui/sales/cards/AfterSale';
import { Item } from '#/ui/sales/formRows/Item';
import { OrderedGoods } from '../details/OrderedGoods';
import { type CaseAction, runCaseAction } from '../shared/caseActions';
import { type CaseButton, caseButtons } from '../shared/caseCard';
import { leaveCase } from '../shared/leaveCase';
import { caseOperations } from '../shared/operations';
import { type CaseRow, caseKinds, type ExchangeItem, TO_COLLECT } from '../shared/records';
import { ApplicationFacts, ReimbursementFacts } from './CaseFacts';
import { NOBODYS, progressOf } from './caseProgress';
import { handOver } from './handOver';
import { exchangeOperations } from './operations';
import type { ExchangeCase } from './records';
import { TotalRow } from './TotalRow';

const { goodsReturnInfoNew } = callsOf(exchangeOperations);
const { getAfsByReturnIds } = callsOf(caseOperations);

const { ViewExchangeGoodsDetail: exchangeClicks, ViewReplenishDetail: replenishClicks } = salesClickIds;
const actionClicks: Record<CaseAction, number> = {
  claimExchange: exchangeClicks.goClaim,
  changeExchange: exchangeClicks.goChange,
  cancelExchange: exchangeClicks.cancelExchange,
  claimReplenish: replenishClicks.goClaim,
  changeReplenish: replenishClicks.goChange,
  cancelReplenish: replenishClicks.cancelReplenish,
  collection: replenishClicks.goCollection,
};

const collection = { actionType: 'collection' } as const;

const waysOfSending: Record<string, string | undefined> = { 1: '不取货', 2: '隔日取货', 3: '补货' };

interface Shown {
  detail: ExchangeCase;
  /** What the salesperson can do about it. Missing when only that couldn't be had. */
  row?: CaseRow;
}

interface Params {
  item?: ExchangeItem;
  from?: string;
}

/** An exchange or a replenishment that a salesperson carries out, and what is left to do about it. */
export default class CasePage extends PageBase<Params> {
  private readonly item: ExchangeItem = this.getParam('item') || {};
  private readonly isExchange = Number(this.item.business_type) === caseKinds.exchange;
  private readonly word = this.isExchange ? '换' : '补';

  private readonly list = new PagedList<Shown>({
    end: 'first answer',
    load: async () => {
      const { order_id, company_id, return_id, oi_id, business_type } = this.item;
      const [detail, rows] = await Promise.all([
        goodsReturnInfoNew({ order_id, company_id, return_id, oi_id }),
        getAfsByReturnIds({ returnIds: [return_id], businessType: business_type }).catch(reportFault),
      ]);
      return [{ detail, row: rows ? (rows[0] ?? {}) : undefined }];
    },
  });

  override componentDidMount() {
    setPageName(this, this.isExchange ? 'ViewExchangeGoodsDetail' : 'ViewReplenishDetail');
    addPageTracer(this, { comp_id: this.item.company_id });
    this.whenBackPressed(this.leave);
    this.list.refresh();
  }

  private readonly leave = () => leaveCase(this, this.item.company_id);

  private readonly act = submitOnce(async ({ actionType }: Pick<CaseButton, 'actionType'>, row: CaseRow) => {
    this.clickTrace(actionClicks[actionType], {});
    await runCaseAction(actionType, row, {
      page: this,
      from: this.params?.from,
      reload: this.list.reload,
    });
  });

  private readonly handOver = submitOnce(async () => {
    if (await handOver(this.item, this.props.navigation)) this.list.reload();
  });

  /** Whether a manager has a complaint before him that nobody sees to yet. */
  private get isToHandOver() {
    const status = this.list.rows.at(0)?.detail.replenish_info?.status;
    return sessionInfo.app.isManager && !isEmpty(this.item.task_id) && same(status, NOBODYS);
  }

  private readonly renderCase = ({ item: { detail, row: known } }: { item: Shown }) => {
    const { item, word } = this;
    const row = known ?? {};
    const { return: record = {}, items = [], replenish_info: done } = detail;
    const buttons = caseButtons(row);
    const progress = row.statusStr ? { title: row.statusStr, note: row.reason } : progressOf(detail, word);
    // A replenishment has a button for it.
    const isUnpaid = this.isExchange && Number(row.crmStatus) === TO_COLLECT;
    const merchant = {
      name: item.company_name || row.companyName,
      id: item.company_id,
      phone: record.company_phone,
    };
    return (
      <View style={styles.cards}>
        {progress.title && <StatusBanner {...progress} />}
        <Item
          title={`${word}货方式`}
          right={<Text style={styles.way}>{waysOfSending[String(record.combine_resend_type)]}</Text>}
        />
        <OrderedGoods
          asOrdered
          merchant={merchant}
          orderId={item.order_id}
          goods={{
            ...item,
            name: item.name || row.ssuName,
            pic: items[0]?.img ?? item.pic,
            ssu: items.map(({ unit_price: price, format, num }) => ({ price, format, num })),
          }}
        />
        <ApplicationFacts detail={detail} word={word} isExchange={this.isExchange} />
        <ReimbursementFacts
          detail={detail}
          word={word}
          onCollect={isUnpaid ? () => this.act(collection, row) : undefined}
        />
        {known && <Item title="激励金额：" value={`¥${money(row.encourageFeeAmount || 0)}`} />}
        {!isEmpty(done) && (
          <View>
            <Item showLine title="购买金额" value={`¥${money(done.amount_total)}`} />
            <TotalRow title="报销总计" amount={done.amount_total} />
          </View>
        )}
        {!known && <LoadFailure height={48} onRetry={this.list.reload} />}
        {buttons.length > 0 && (
          <View style={styles.buttons}>
            <AfterSale.Footer data={{ footData: buttons }} onPress={button => this.act(button, row)} />
          </View>
        )}
      </View>
    );
  };

  override render() {
    return (
      <SalesPage title={`${this.word}货详情`} onBack={this.leave}>
        <SalesList list={this.list} loadAllText="" renderItem={this.renderCase} />
        {this.isToHandOver && <BottomBtn text="分配销售" onPress={this.handOver} />}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  way: { flex: 1, fontSize: 14, fontWeight: 'bold', textAlign: 'right', color: colors.ink },
  buttons: { paddingBottom: 12, paddingHorizontal: 16, backgroundColor: colors.white },
});
