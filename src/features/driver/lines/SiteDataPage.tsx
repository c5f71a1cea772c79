import dayjs from 'dayjs';
import { imgUrl } from '#/platform/images';
import type { PageParams } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { dayText } from '#/ui/common/calendar/dates';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterSelectResult } from '#/ui/common/filter/model/types';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { Picker } from '#/ui/common/wheels';
import { operations } from './operations';
import type { SiteData, SiteSummary } from './records';
import { SiteDataComponent } from './SiteDataComponent';

const { queryArrangeRouteFilter, queryArrangeRouteSummary } = callsOf(operations);

const DAYS_AROUND = 1825;
/** From this hour on, the routes of the next day are arranged. */
const NEXT_DAY_HOUR = 8;

interface Choice {
  deliveryDate: string;
  /** What is chosen in the filter bar; null after another day was chosen. */
  selection?: FilterSelectResult | null;
}

function firstDay() {
  const now = dayjs();
  return dayText(now.add(now.hour() >= NEXT_DAY_HOUR ? 1 : 0, 'day'));
}

/** How the routes of one day are arranged at the delivery sites. */
export default class SiteDataPage extends PageBase<PageParams> {
  /** The title and the filter of a day. */
  private readonly head = new Answer((deliveryDate: string) =>
    queryArrangeRouteFilter({ ...this.params, deliveryDate }),
  );
  private readonly list = new PagedList<SiteData, Choice, SiteSummary>({
    choice: { deliveryDate: firstDay() },
    end: 'first answer',
    load: async (_, { deliveryDate, selection }) => {
      await this.head.known(deliveryDate);
      const filter = selection && JSON.stringify(selection.serverActive);
      const summary = await queryArrangeRouteSummary({ ...this.params, filter, deliveryDate });
      return { rows: summary?.siteData && [summary.siteData], rest: summary };
    },
  });

  override componentDidMount() {
    this.keepFresh(this.head);
    this.list.refresh();
  }

  private readonly chooseDay = (day: Date) => this.list.show({ deliveryDate: dayText(day), selection: null });

  private readonly chooseFilter = (selection: FilterSelectResult) =>
    this.list.show({ ...this.list.choice, selection });

  override render() {
    const { choice, rest } = this.list;
    const head = this.head.value;
    return (
      <DriverPage title={head?.titleName ?? '排线'}>
        <View style={styles.bar}>
          <Picker.DatePicker
            mode="date"
            value={dayjs(choice.deliveryDate).toDate()}
            minDate={dayjs().subtract(DAYS_AROUND, 'day').toDate()}
            maxDate={dayjs().add(DAYS_AROUND, 'day').toDate()}
            onOk={this.chooseDay}
          >
            <View style={styles.date}>
              <Text style={styles.day}>{choice.deliveryDate}</Text>
              <FastImage style={styles.arrow} source={{ uri: imgUrl('common/icon_spread') }} />
            </View>
          </Picker.DatePicker>
          <View style={styles.filter}>
            <Filter
              data={head?.filterData}
              modalMode="drop"
              resetType="default"
              headerItemStyle={styles.filterItem}
              activeSelect={choice.selection?.selectFilter}
              onSelect={this.chooseFilter}
            />
          </View>
        </View>
        <DriverList list={this.list} renderItem={({ item }) => <SiteDataComponent data={item} />} />
        <BottomButtons buttons={rest?.handleButtons} onPress={this.serverJumpTo} />
      </DriverPage>
    );
  }
}

const THIRD = DEVICE_WIDTH / 3;

const styles = CStyleSheet.create({
  bar: { flexDirection: 'row', height: 44, backgroundColor: '$container_bg_color' },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: THIRD,
    height: 44,
  },
  day: { fontSize: '$font_size_sm', color: '$primary_color' },
  arrow: { width: 10, height: 10, marginLeft: 4 },
  filter: { flex: 1 },
  filterItem: { width: THIRD },
});
