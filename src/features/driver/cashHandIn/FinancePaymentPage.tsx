import dayjs from 'dayjs';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { TaskCard, type TaskCardData } from '#/shell/driver/widgets/TaskCard';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { Picker } from '#/ui/common/wheels';
import { operations } from './operations';

const { getDriverReceiveList, checkApply, payMoney } = callsOf(operations);

const DAYS = 1825;

interface Params {
  deliveryTime?: string | number;
}

interface State {
  /** The shown day, as YYYY-MM-DD. */
  day: string;
}

/** The task bills whose cash the driver hands in. */
export default class FinancePaymentPage extends PageBase<Params, State> {
  override state: State = {
    day: dayjs(Number(this.getParam('deliveryTime')) || undefined).format('YYYY-MM-DD'),
  };

  private readonly list = new PagedList<TaskCardData, string>({
    load: async ({ pageNum, pageSize }, deliveryTime) => {
      const request = { deliveryTime, pageNum, pageSize };
      const answer = await getDriverReceiveList(request);
      const day = answer?.deliveryTimeStr || deliveryTime;
      return { rows: answer?.taskList, choice: day, apply: () => this.setState({ day }) };
    },
  });

  override componentDidMount() {
    checkApply({}).then(this.serverJumpTo).catch(reportFault);
    this.whenShown(() => this.list.show(this.state.day));
  }

  private readonly choose = (date: Date) => {
    const day = dayjs(date).format('YYYY-MM-DD');
    this.setState({ day });
    this.list.show(day);
  };

  private readonly pay = submitOnce(async (taskbillNo: string) => {
    this.serverJumpTo(await payMoney({ taskbillNo }));
    await this.list.reload();
  });

  private readonly onButtonPress = (button: ServerButton) => {
    if (button.actionType === 'receiverMoney') this.pay(button.actionContent);
    else this.serverJumpTo(button);
  };

  override render() {
    const { day } = this.state;
    return (
      <DriverPage title="财务交款">
        <Picker.DatePicker
          mode="date"
          value={dayjs(day).toDate()}
          minDate={dayjs().subtract(DAYS, 'day').toDate()}
          maxDate={dayjs().add(DAYS, 'day').toDate()}
          onOk={this.choose}
        >
          <View style={styles.bar}>
            <Text style={styles.day}>{day}</Text>
            <CommonIcon name="ic_triangle_down" size={8} color="$text_color_sub" />
          </View>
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
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    backgroundColor: '$container_bg_color',
  },
  day: { fontSize: 14, color: '$text_color' },
  cards: { paddingTop: 12 },
});
