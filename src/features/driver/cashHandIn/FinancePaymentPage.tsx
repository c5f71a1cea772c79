import dayjs from 'dayjs';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { DayBar } from '#/shell/driver/widgets/DayBar';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { TaskCard, type TaskCardData } from '#/shell/driver/widgets/TaskCard';
import { dayText } from '#/ui/common/calendar/dates';
import { CStyleSheet } from '#/ui/common/primitives';
import { Picker } from '#/ui/common/wheels';
import { operations } from './operations';

const { getDriverReceiveList, checkApply, payMoney } = callsOf(operations);

const DAYS_AROUND = 1825;

interface Params {
  deliveryTime?: string | number;
}

/** The task bills whose cash the driver hands in. */
export default class FinancePaymentPage extends PageBase<Params> {
  /** The choice is the shown day. */
  private readonly list = new PagedList<TaskCardData, string>({
    choice: dayText(Number(this.getParam('deliveryTime')) || undefined),
    load: async ({ pageNum, pageSize }, deliveryTime) => {
      const request = { deliveryTime, pageNum, pageSize };
      const answer = await getDriverReceiveList(request);
      return { rows: answer?.taskList, choice: answer?.deliveryTimeStr || deliveryTime };
    },
  });

  override componentDidMount() {
    checkApply().then(this.serverJumpTo).catch(reportFault);
    this.list.refresh();
  }

  private readonly choose = (date: Date) => this.list.show(dayText(date));

  private readonly pay = submitOnce(async (taskbillNo: string) => {
    this.serverJumpTo(await payMoney({ taskbillNo }));
    await this.list.reload();
  });

  private readonly onButtonPress = (button: ServerButton) => {
    if (button.actionType === 'receiverMoney') this.pay(button.actionContent);
    else this.serverJumpTo(button);
  };

  override render() {
    const { choice: day } = this.list;
    return (
      <DriverPage title="财务交款">
        <Picker.DatePicker
          mode="date"
          value={dayjs(day).toDate()}
          minDate={dayjs().subtract(DAYS_AROUND, 'day').toDate()}
          maxDate={dayjs().add(DAYS_AROUND, 'day').toDate()}
          onOk={this.choose}
        >
          <DayBar days={day} />
        </Picker.DatePicker>
        <DriverList
          list={this.list}
          contentContainerStyle={styles.cards}
          renderItem={({ item }) => <TaskCard data={item} onButtonPress={this.onButtonPress} />}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  cards: { paddingTop: 12 },
});
