import { Fragment } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { StatusBanner } from '#/features/sales/blocks/facts/StatusBanner';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { money } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { setPageName } from '#/telemetry/pageNames';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { leaveCase } from '../shared/leaveCase';
import { caseKinds } from '../shared/records';
import { type CaseParams, caseKeysOf } from './caseKeys';
import { DriverRow } from './DriverRow';
import { OrderedGoods } from './OrderedGoods';
import { caseDetailOperations } from './operations';
import { BY_COUPON, PayAmount, PayType } from './Payment';
import { PackingFacts, ReturnFacts } from './ReturnFacts';
import type { ReturnInfo } from './records';

const { getReturnInfo } = callsOf(caseDetailOperations);

const BY_DRIVER = 1;

interface Params extends CaseParams {
  companyId: Id;
  item: NonNullable<CaseParams['item']>;
}

/** Goods that a merchant sends back, or money that he gets back without doing so. */
export default class ReturnDetailPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId', 'item']);
  private readonly companyId = this.getParam('companyId');
  private readonly isRefund = Number(caseKeysOf(this.params).business_type) === caseKinds.refund;

  override componentDidMount() {
    if (!this.isKnown) return;
    setPageName(this, this.isRefund ? 'ViewRefundDetail' : 'ViewReturnGoodsDetail');
    this.whenBackPressed(this.leave);
  }

  private readonly leave = () => leaveCase(this, this.companyId);

  private readonly load = () => {
    const { return_id, oi_id, order_id } = caseKeysOf(this.params);
    return getReturnInfo({ company_id: this.companyId, return_id, oi_id, order_id });
  };

  private readonly renderReturn = ({
    return: record = {},
    items = [],
    packing = [],
    approvals,
  }: ReturnInfo) => {
    const { company_name: name, company_id: id, company_phone: phone } = record;
    return (
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        <View>
          <StatusBanner
            title={record.status_text}
            note={record.status_msg}
            badge={`${record.user_role_str ?? ''}发起`}
            onPress={isEmpty(approvals) ? undefined : () => this.goPage('ViewReturnSchedule', { approvals })}
          />
          <PayAmount title="退款金额" amount={record.real_amount}>
            {record.is_siji_alter === BY_DRIVER && (
              <TouchableOpacity
                accessibilityRole="button"
                hitSlop={12}
                style={styles.changed}
                onPress={() => this.goPage('ViewDriveOrder', { returnDict: record, items })}
              >
                <Text style={styles.changedText}>司机改单</Text>
                <StaticIcon icon="icon/icon_arrow_right_yellow" size={8} />
              </TouchableOpacity>
            )}
          </PayAmount>
          {!isEmpty(record.driver_no) && (
            <View style={styles.driver}>
              <DriverRow {...record} />
            </View>
          )}
        </View>
        <PayType
          title="退款方式"
          method={record.payment_type_str}
          coupons={record.payment_type_str === BY_COUPON ? record.coupon_info : undefined}
        />
        {items.map((goods, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list tells no two lines apart
          <Fragment key={index}>
            <OrderedGoods
              merchant={{ name, id, phone }}
              orderId={goods.order_id}
              goods={{
                name: goods.name,
                pic: goods.img,
                format: `${goods.received_num ?? ''}${goods.format ?? ''} / ¥${money(goods.receive_amount)}`,
              }}
              isWhiteBar={record.isWhiteBarPay}
            />
            {/* A merchant describes all goods of a return at once. */}
            <ReturnFacts goods={items[0]} />
          </Fragment>
        ))}
        {packing.length > 0 && <PackingFacts packing={packing} />}
      </PageScroll>
    );
  };

  override render() {
    return (
      <SalesPage title={this.isRefund ? '退款详情' : '退货详情'} onBack={this.leave}>
        {this.isKnown && <AnswerView load={this.load}>{this.renderReturn}</AnswerView>}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: 12, paddingBottom: 30 },
  driver: { paddingBottom: 12, paddingHorizontal: 16, backgroundColor: colors.white },
  changed: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.vermilion,
    borderRadius: 2,
    backgroundColor: 'rgba(255, 86, 21, .2)',
  },
  changedText: { fontSize: 12, color: colors.vermilion },
});
