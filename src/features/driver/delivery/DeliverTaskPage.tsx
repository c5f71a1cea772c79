import dayjs from 'dayjs';
import type { PageParams } from '#/platform/navigation';
import { PressWeight } from '#/platform/takingPresses';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { offerAdditionalTask } from '#/shell/driver/additionalTask/offerAdditionalTask';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { devicePosition } from '#/shell/driver/position';
import { SelectCalendar } from '#/shell/driver/widgets/SelectCalendar';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { TaskCard, type TaskCardData } from '#/shell/driver/widgets/TaskCard';
import { CStyleSheet } from '#/ui/common/primitives';
import { operations } from './operations';

const { getDriverTaskbillList, startDeliver } = callsOf(operations);

interface Params extends PageParams {
  title?: string;
}

/** The day's delivery task bills, where the driver starts his deliveries. */
export default class DeliverTaskPage extends PageBase<Params> {
  /** The choice is the shown day, in unix seconds. */
  private readonly list = new PagedList<TaskCardData, number>({
    choice: dayjs().startOf('day').unix(),
    end: 'first answer',
    load: async (_, day) => {
      const request = { startTime: day, endTime: day, ...this.params, deliveryTime: day };
      const answer = await getDriverTaskbillList(request);
      const shown = answer?.deliveryTimeStr ? dayjs(answer.deliveryTimeStr).unix() : day;
      return { rows: answer?.taskList, choice: shown };
    },
  });

  override componentDidMount() {
    this.list.refresh();
    // Whoever looked at today's tasks still does so the next morning.
    this.whenDayChanges((last, today) => this.list.choice === last.unix() && this.list.show(today.unix()));
  }

  private readonly startDeliver = submitOnce(async (taskBill: object) => {
    const request = { ...taskBill, ...(await devicePosition()) };
    let next: ServerButton | undefined;
    try {
      next = (await startDeliver(request))?.data as ServerButton | undefined;
    } catch (refusal) {
      offerAdditionalTask(refusal, request);
      return;
    }
    this.serverJumpTo(next);
    // Until it is here, the button still means the merchant who has his goods.
    await this.list.reload();
  });

  private readonly onButtonPress = (button: ServerButton) => {
    if (button.actionType === 'toDeliver') this.startDeliver(button.actionContent);
    else this.serverJumpTo(button);
  };

  override render() {
    return (
      <DriverPage
        title={
          <SelectCalendar
            title={this.getParam('title') || '配送任务'}
            curTime={this.list.choice}
            allowSelectAfterTime
            selectCalendarData={this.list.show}
          />
        }
        right="转运"
        onPressRight={() =>
          this.serverJumpTo({ actionType: 'page', actionContent: 'native://VUZI/DeliverTransferTask' })
        }
      >
        <PressWeight value="final">
          <DriverList
            list={this.list}
            contentContainerStyle={styles.cards}
            renderItem={({ item }) => <TaskCard data={item} onButtonPress={this.onButtonPress} />}
          />
        </PressWeight>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  cards: { paddingTop: 12 },
});
