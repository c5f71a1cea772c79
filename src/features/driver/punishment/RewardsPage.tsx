/*
 * Lists rewards and penalties between two days, which the driver can change by pressing the title.
 * The range is the list's choice, first taken from the link and then from the calendar, while the
 * kind stays as the link gave it. The answer brings the rows and also the title, period and hint
 * shown around them.
 */
import dayjs from 'dayjs';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { PeriodTitle } from '#/shell/driver/widgets/PeriodTitle';
import { isLink } from '#/shell/driver/widgets/serverRecords';
import { Profit } from '#/ui/common/cards/Profit';
import { KZModal } from '#/ui/common/KZModal';
import { CStyleSheet, TouchableOpacity } from '#/ui/common/primitives';
import { operations } from './operations';
import { PunishimentTips } from './PunishimentTips';
import type { RewardRecord, RewardsAnswer, RewardsRequest } from './records';

const { getPunishmentRewardsList } = callsOf(operations);

/**
 * Handed to the calendar as the widest range it lets the driver choose.
 */
const MOST_DAYS_APART = 8;

/** The rewards and penalties of some days, one by one. */
export default class RewardsPage extends PageBase<RewardsRequest> {
  private readonly list = new PagedList<RewardRecord, Omit<RewardsRequest, 'queryType'>, RewardsAnswer>({
    choice: { beginTime: this.getParam('beginTime'), endTime: this.getParam('endTime') },
    end: 'first answer',
    load: async (_, range) => {
      // The kind is read from the page's parameters for each request, so choosing other days can't
      // lose it.
      const request = { ...range, queryType: this.getParam('queryType') };
      const answer = await getPunishmentRewardsList(request);
      return { rows: answer?.taskList, rest: answer };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly choose = async () => {
    // A calendar closed without a choice gives an empty list and ends below with the old range
    // kept. A single day serves as both first and last.
    const [first, last = first] = (await KZModal.popupCalendarList({ maxRange: MOST_DAYS_APART })) ?? [];
    if (!first) return;
    // The request wants unix seconds, as the link's own times are; one day gives the same number
    // twice.
    const [beginTime, endTime] = [first, last].map(day => dayjs(day).unix());
    this.list.show({ beginTime, endTime });
  };

  override render() {
    // Stands in for the period while the answer names none: 3 to 5 May reads 05月03日-05月05日, and a
    // missing end is left out together with its dash. Number is needed because times from a link
    // are texts.
    const { beginTime, endTime } = this.list.choice;
    const chosen = [beginTime, endTime]
      .filter(time => time !== undefined)
      .map(time => dayjs.unix(Number(time)).format('MM月DD日'))
      .join('-');
    // The service's own wording of the period goes before the one made here.
    const { time = chosen, header } = this.list.rest ?? {};
    const title = this.list.lastRest?.title;
    return (
      <DriverPage
        title={
          <TouchableOpacity accessibilityRole="button" onPress={this.choose}>
            <PeriodTitle title={title} period={time} />
          </TouchableOpacity>
        }
      >
        <PunishimentTips data={header} />
        <DriverList
          list={this.list}
          renderItem={({ item }) => (
            <Profit
              data={item}
              headerType={isLink(item) ? 'right' : 'null'}
              style={styles.row}
              onPressHeader={() => this.serverJumpTo(item)}
            />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  row: {
    padding: 16,
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
});
