import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CouponTicket } from '#/features/sales/blocks/coupons/CouponTicket';
import { CouponStatus } from '#/features/sales/blocks/coupons/records';
import { known } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { taskOperations } from './operations';
import { ReasonTaskList } from './ReasonTaskList';
import { taskCoupons } from './shared/taskTexts';
import { type GroupParams, groupQuery } from './taskGroups/groupQuery';

const { allTaskList } = callsOf(taskOperations);

/** Marketing activities that a merchant is to hear of; the salesperson says whether he will take part. */
export default class MarketTaskListPage extends PageBase<GroupParams> {
  private readonly query = groupQuery(this);

  override render() {
    const { query } = this;
    return (
      <SalesPage title="营销活动推送">
        <View style={{ height: 15 }} />
        {query && (
          <View style={styles.list}>
            <ReasonTaskList
              kind="marketing"
              companyId={query.company_id}
              load={async () => (await allTaskList(query)).row}
              renderTask={(task, intent, onPress) => (
                <View style={styles.task}>
                  <TouchableOpacity
                    accessibilityRole={onPress && 'button'}
                    disabled={!onPress}
                    style={styles.head}
                    onPress={onPress}
                  >
                    <Text style={styles.tag}>{task.object_type_name}</Text>
                    <Text numberOfLines={1} style={styles.title}>{known`${task.object_type_name}活动`}</Text>
                    {intent}
                  </TouchableOpacity>
                  {taskCoupons(task).map((coupon, index) => (
                    <CouponTicket
                      // biome-ignore lint/suspicious/noArrayIndexKey: coupons have nothing that tells them apart
                      key={index}
                      coupon={{ ...coupon, end_date: coupon.end_date_day || coupon.end_date }}
                      status={CouponStatus.received}
                    />
                  ))}
                  {typeof task.task_detail === 'string' && (
                    <Text style={styles.detail}>{task.task_detail}</Text>
                  )}
                </View>
              )}
            />
          </View>
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  task: {
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 8,
    borderBottomColor: colors.ground,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: {
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.vermilion,
    fontSize: 12,
    lineHeight: 18,
    color: colors.vermilion,
    backgroundColor: '#FFDDD0',
  },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  detail: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
