import type { DeliveryInfo } from '#/shell/driver/teamDelivery';
import { DeliverCard } from '#/ui/common/cards/DeliverCard';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { Tabs } from '#/ui/common/tabs/Tabs';
import { countedTabs } from './countedTabs';

/** In the order of the states' numbers. */
const statusCounts = [
  ['待签到完成', 'noSignNum'],
  ['待核货完成', 'noCheckNum'],
  ['待配送完成', 'noDeliveryNum'],
  ['待财务缴款', 'noPayNum'],
] as const;

interface DeliverySummaryProps {
  /** Missing until it is known. */
  data?: DeliveryInfo;
  byTask: boolean;
  taskbillStatus: number;
  onStatusPress: (taskbillStatus: number) => void;
}

/** How far the day has come; task bills can be narrowed down to those that wait for the same. */
export function DeliverySummary({ data, byTask, taskbillStatus, onStatusPress }: DeliverySummaryProps) {
  const { totalNum = '-', completeNum, noCompleteNum } = data ?? {};
  return (
    <View style={styles.box}>
      <DeliverCard
        headerConf={{}}
        styles={{ progress: styles.progress }}
        data={{
          title: byTask ? '当日任务' : '当日配送',
          progress: [
            { value: completeNum ?? 0, style: styles.done },
            { value: noCompleteNum ?? 0, style: styles.open },
          ],
          list: [
            { statusString: byTask ? '任务总数' : '配送商户', number: totalNum },
            { statusString: '已完成', number: completeNum ?? '-', color: '$primary_color' },
            { statusString: '未完成', number: noCompleteNum ?? '-', color: '$error_color' },
          ],
        }}
      />
      {byTask && (
        <Tabs
          type="capsule"
          tabs={['全部', ...countedTabs(statusCounts, data)]}
          activeTab={taskbillStatus}
          style={styles.statuses}
          onChange={(_: string, index: number) => onStatusPress(index)}
        />
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  box: { marginBottom: 8 },
  progress: { height: 28, paddingTop: 8 },
  done: { backgroundColor: '$primary_color' },
  open: { backgroundColor: '$error_color' },
  statuses: { marginTop: 12 },
});
