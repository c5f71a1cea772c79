import dayjs from 'dayjs';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { imgUrl } from '#/shell/driver/images';
import { PageBase } from '#/shell/driver/PageBase';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterSelectResult } from '#/ui/common/filter/model/types';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { Picker } from '#/ui/common/wheels';
import { operations } from './operations';
import type { SiteData, SiteFilterAnswer, SiteSummary } from './records';
import { SiteDataComponent } from './SiteDataComponent';

const { queryArrangeRouteFilter, queryArrangeRouteSummary } = callsOf(operations);

const DAYS_AROUND = 1825;
/** From this hour on, the routes of the next day are arranged. */
const NEXT_DAY_HOUR = 8;

interface Choice {
  deliveryDate: string;
  /** What is chosen in the filter bar, as the service reads it; null after another day was chosen. */
  filter?: string | null;
}

interface State extends Pick<SiteSummary, 'handleButtons'> {
  choice: Choice;
  /** The title and the filter of the chosen day. */
  head: SiteFilterAnswer;
  activeSelect?: FilterSelectResult['selectFilter'];
}

function firstDay() {
  const now = dayjs();
  return now.add(now.hour() >= NEXT_DAY_HOUR ? 1 : 0, 'day').format('YYYY-MM-DD');
}

/** How the routes of one day are arranged at the delivery sites. */
export default class SiteDataPage extends PageBase<PageParams, State> {
  override state: State = { choice: { deliveryDate: firstDay() }, head: {} };

  /** Asked for again when the page is reloaded, but not when something is chosen in the filter. */
  private head?: SiteFilterAnswer;

  private readonly list = new PagedList<SiteData, Choice>({
    end: 'first answer',
    load: async (_, { deliveryDate, filter }) => {
      const head = this.head ?? (await queryArrangeRouteFilter({ ...this.params, deliveryDate })) ?? {};
      const summary = await queryArrangeRouteSummary({ ...this.params, filter, deliveryDate });
      return {
        rows: summary?.siteData && [summary.siteData],
        apply: () => {
          this.head = head;
          this.setState({ head, handleButtons: summary?.handleButtons });
        },
      };
    },
  });

  override componentDidMount() {
    this.whenShown(this.reload);
  }

  private readonly reload = () => {
    this.head = undefined;
    this.list.show(this.state.choice);
  };

  private readonly chooseDay = (day: Date) => {
    const choice = { deliveryDate: dayjs(day).format('YYYY-MM-DD'), filter: null };
    this.head = undefined;
    this.setState({ choice, head: {}, activeSelect: undefined, handleButtons: undefined });
    this.list.show(choice);
  };

  private readonly chooseFilter = ({ selectFilter, serverActive }: FilterSelectResult) => {
    const choice = { ...this.state.choice, filter: JSON.stringify(serverActive) };
    this.setState({ choice, activeSelect: selectFilter });
    this.list.show(choice);
  };

  override render() {
    const { choice, head, activeSelect, handleButtons } = this.state;
    return (
      <DriverPage title={head.titleName ?? '排线'} numberOfTitleLines={1}>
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
              data={head.filterData}
              modalMode="drop"
              resetType="default"
              headerItemStyle={styles.filterItem}
              activeSelect={activeSelect}
              onSelect={this.chooseFilter}
            />
          </View>
        </View>
        <DriverList
          list={this.list}
          onRefresh={this.reload}
          renderItem={({ item }) => <SiteDataComponent data={item} />}
        />
        <BottomButtons buttons={handleButtons} onPress={this.serverJumpTo} />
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
