/*
 * Shows task cards together with the headers, date pickers and tool grids that surround them on
 * the pages. One list of tasks feeds both the tips card and the single rows, so the same data can
 * be compared in two layouts. Other samples work their values out from an index, which gives a
 * spread of figures without writing each one. Nothing is kept between renders.
 */
import { ListHeader } from '#/features/sales/fieldWork/tasks/activities/bonus/ListHeader';
import { TaskCompleted } from '#/features/sales/fieldWork/tasks/shared/TaskCompleted';
import { TaskOptionList } from '#/features/sales/fieldWork/tasks/taskDetail/TaskOptionList';
import { CommonTask, type TaskTypeItem } from '#/ui/common/cards/TaskCard/CommonTask';
import { TaskCard } from '#/ui/common/cards/TaskCard/TaskCard';
import { TaskQuota } from '#/ui/common/cards/TaskCard/TaskQuota';
import { TaskStatus } from '#/ui/common/cards/TaskCard/TaskStatus';
import { TaskTips } from '#/ui/common/cards/TaskCard/TaskTips';
import { Text, View } from '#/ui/common/primitives';
import { DateChoseGradual } from '#/ui/sales/cards/DateChoseGradual';
import { Tools } from '#/ui/sales/cards/Tools';
import { Sample } from './Sample';

/**
 * Each task stands for another mix of fields: a count with a total, a total alone, a custom text
 * instead of counts, and a finished task at 5 of 5. The Chinese name is the React key in the
 * CommonTask sample, so no two tasks may share one.
 */
const tasks: TaskTypeItem[] = [
  {
    task_type_name_cn: '拍摄门头照',
    complete_count: 3,
    total_count: 12,
    must_done: true,
    button_desc: '去完成',
  },
  { task_type_name_cn: '回收空筐', total_count: 8, task_type: '奖励', button_desc: '去完成' },
  {
    task_type_name_cn: '新品推荐',
    custom_desc: '今天 18:00 前完成',
    button_type: 'ghost-finished',
    button_desc: '已领取',
  },
  { task_type_name_cn: '核对营业时间', complete_count: 5, total_count: 5, button_desc: '查看' },
];
/**
 * The order matters, because the position gives each tool its value and picture: the first gets 0
 * and task0.png, the seventh 180 and task6.png. Position 1 is also the one showWithoutValueText
 * picks, so inserting a name before 送货 moves that case to another tool.
 */
const names = ['取货', '送货', '交款', '抢单', '考勤', '知识库', '意见反馈'];
/**
 * Counted in seconds: the milliseconds of Date.now() are divided by 1000 and two days of 86,400
 * seconds, 172,800 in all, are added. It is not rounded and is set once at module load, so the
 * deadline draws nearer while the gallery stays open.
 */
const inTwoDays = Date.now() / 1000 + 2 * 86_400;

/** Tasks, and the controls of the pages around them. */
export default function CardsOfTasks() {
  // TaskQuota gets 0, 12, 24, 36 and 48, so the first figure shows how a zero looks. TaskStatus is
  // given its status both as a number and as a string, and only the first one has an end time. In
  // TaskOptionList the index counts from 0, so 1 marks the second option.
  return (
    <>
      <Sample name="TaskCard">
        <TaskCard
          item={{
            title: '本周送达 120 家商户',
            desc: '周一到周日完成配送并且没有投诉，奖励随下周工资发放。已经取消的订单不计入。',
            rewardUnit: '¥',
            rewardValue: 188,
            rewardDesc: '现金奖励',
            imageUrl: '/gateway/images/icon/money.png',
            alertInfo: [{ name: '还差 32 家' }, { name: '周日 24:00 截止' }],
            actionTitle: '领取任务',
            storageDesc: '奖励库存剩余 36 份',
          }}
          timer={<Text style={{ color: '$text_color_sub' }}>剩余 2 天</Text>}
          onPress={console.log}
          styles={{ borderWidth: 1, borderColor: '$border_color' }}
        />
      </Sample>
      <Sample name="TaskTips">
        <TaskTips data={tasks} onPress={console.log} onMorePress={() => console.log('more')} />
      </Sample>
      <Sample name="CommonTask">
        <View>
          {tasks.map(task => (
            <CommonTask key={task.task_type_name_cn} item={task} border onPress={console.log} />
          ))}
        </View>
      </Sample>
      <Sample name="TaskQuota">
        <TaskQuota
          data={['待完成', '已完成', '已超时', '今日奖励(元)', '本月奖励(元)'].map((label, index) => ({
            label,
            value: 12 * index,
          }))}
          onPress={console.log}
        />
      </Sample>
      <Sample name="TaskStatus">
        <TaskStatus status={2} end_at={inTwoDays} to_do_desc="请在截止前上传 3 张照片" />
        <TaskStatus status="3" to_do_desc="奖励已发放到钱包" />
        <TaskStatus status={40} to_do_desc="下次请早一点完成" />
      </Sample>
      <Sample name="TaskCompleted, TaskOptionList">
        <TaskCompleted item={{ op_name: '赵敏', deal_time: '1766567220', comment: '已和店主确认新菜单' }} />
        <TaskOptionList
          options={[{ text: '价格偏高' }, { text: '已有供应商' }]}
          selectedIndex={1}
          onPressOption={console.log}
        />
      </Sample>
      <Sample name="ListHeader">
        <View style={{ marginHorizontal: -12, backgroundColor: '$primary_color' }}>
          <ListHeader count="45.00" completeNum={3} rest={28} desc="仅剩s%个名额" onTabChange={console.log} />
        </View>
      </Sample>
      <Sample name="DateChoseGradual">
        <DateChoseGradual style={{ backgroundColor: '$primary_color' }} onPressCurDate={console.log} />
        <DateChoseGradual
          type="month"
          startDate="2024-01"
          dateFormator="YYYY年MM月"
          color="$text_color"
          onSelectDate={console.log}
        />
      </Sample>
      <Sample name="Tools">
        <Tools
          data={names.map((text, index) => ({
            text,
            value: index * 30,
            image: `/gateway/images/icon/task${index}.png`,
          }))}
          showWithoutValueText={index => index === 1}
          onPress={console.log}
        />
      </Sample>
    </>
  );
}
