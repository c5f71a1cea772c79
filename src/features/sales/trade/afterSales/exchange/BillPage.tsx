import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { unitText } from '#/ui/sales/cards/SalesOrder/goodsLine';
import { Item } from '#/ui/sales/formRows/Item';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { caseKinds } from '../shared/records';
import { exchangeOperations } from './operations';
import type { Bill } from './records';

const { reimbursementDetail } = callsOf(exchangeOperations);

const REJECTED = 3;
const waiting = { icon: 'icon/info_fill', text: '待审批', color: colors.red };
const states: Record<string, typeof waiting | undefined> = {
  2: { icon: 'icon/select_company', text: '交易成功', color: colors.green },
  3: { icon: 'icon/info_fill', text: '交易失败', color: colors.red },
};

interface Params {
  task_id: Id;
  company_id: Id;
}

/** What a salesperson has claimed for an exchange or a replenishment, and what became of it. */
export default class BillPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['task_id', 'company_id']);
  private readonly keys = { task_id: this.getParam('task_id'), company_id: this.getParam('company_id') };

  /** The goods of the bill as the pages of exchanges take them. */
  private itemOf({ items = [], return: record = {} }: Bill) {
    const [{ name = '', img = '', order_item_id, unit_price, format, num } = {}] = items;
    return {
      ...this.keys,
      name,
      pic: img,
      oi_id: order_item_id,
      format: unitText({ price: unit_price, format, num }),
      business_type: record.business_type,
      return_id: record.id,
      order_id: record.order_id,
    };
  }

  private readonly renderBill = (bill: Bill) => {
    const { task_info, return: record = {}, bank_info } = bill;
    const { reimbursementId, reimbursementApproveStatus: status, ...claim } = task_info?.ext ?? {};
    const item = this.itemOf(bill);
    const companyId = this.keys.company_id;
    const title = Number(record.business_type) === caseKinds.exchange ? '换货款报销' : '补货款报销';
    const { icon, text, color } = states[String(status)] ?? waiting;
    const photos = [claim.picAfs ?? []].flat().filter(Boolean);
    return (
      <>
        <ScrollView contentContainerStyle={styles.cards}>
          <View style={styles.head}>
            <View style={styles.line}>
              <Text style={styles.tag}>售后</Text>
              <Text style={styles.title}>{title}</Text>
            </View>
            <Text style={styles.amount}>{claim.totol_price}</Text>
            <View style={styles.line}>
              <StaticIcon icon={icon} size={16} />
              <Text style={[styles.state, { color }]}>{text}</Text>
            </View>
          </View>
          {Number(status) === REJECTED && (
            <View style={styles.rejection}>
              <Text style={[styles.state, styles.rejected]}>{`${title}驳回`}</Text>
              <Text style={styles.reason}>{claim.rejectReason}</Text>
            </View>
          )}
          <View>
            <Item showLine title="报销方式" value={bank_info} labelLines={2} />
            <Item title="商户信息" value={`${record.company_name ?? ''}(${companyId})`} labelLines={2} />
          </View>
          <DetailCard>
            <Facts
              facts={[
                ['报销单号：', reimbursementId],
                ['创建时间：', claim.uT_timeformat],
                ['申请原因：', claim.applyReason],
              ]}
            />
          </DetailCard>
          {!isEmpty(photos) && (
            <DetailCard title="图片信息:">
              <PhotoGrid images={photos} size={50} />
            </DetailCard>
          )}
          <DetailCard title="问题描述">
            <Text style={styles.remark}>{claim.scriptRemark}</Text>
          </DetailCard>
          <Item
            showArrow
            title="查看售后详情"
            onPress={() => this.goPage('ViewReplenishDetail', { item, from: 'BillDetail' })}
          />
        </ScrollView>
        <BottomBtn
          text="修改申请信息"
          onPress={() =>
            this.goPage('ViewCheckBill', {
              companyId,
              reimbursement_id: reimbursementId,
              item,
            })
          }
        />
      </>
    );
  };

  override render() {
    return (
      <SalesPage title="账单详情">
        {this.isKnown && (
          <AnswerView load={() => reimbursementDetail(this.keys)}>{this.renderBill}</AnswerView>
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: 12, paddingBottom: 12 },
  head: { alignItems: 'center', gap: 12, padding: 20, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: {
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.blue,
  },
  title: { fontSize: 16, color: colors.ink },
  amount: { fontSize: 32, fontWeight: 'bold', color: colors.ink },
  state: { fontSize: 14 },
  rejection: { gap: 8, padding: 16, backgroundColor: '#FFE8E7' },
  rejected: { fontWeight: 'bold', color: colors.red },
  reason: { fontSize: 14, lineHeight: 20, color: colors.red },
  remark: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
