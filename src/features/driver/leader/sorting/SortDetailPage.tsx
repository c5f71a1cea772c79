import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { sortingOperations } from './operations';
import type { SortDetailAnswer } from './records';

const { getSortDetail } = callsOf(sortingOperations);

type Sorting = NonNullable<SortDetailAnswer['taskList']>[number];

/** Who sorted the goods, and when. */
export default class SortDetailPage extends PageBase {
  private readonly list = new PagedList<Sorting, undefined, string>({
    end: 'first answer',
    load: async () => {
      const answer = await getSortDetail(this.params);
      return { rows: answer?.taskList, rest: answer?.titleName };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title={this.list.rest}>
        <View style={styles.row}>
          <Text style={styles.time}>分拣人</Text>
          <Text style={styles.time}>分拣时间</Text>
        </View>
        <DriverList
          list={this.list}
          renderItem={({ item: { titleName, time } }) => (
            <View style={styles.row}>
              <Text style={styles.name}>{titleName}</Text>
              <Text style={styles.time}>{time}</Text>
            </View>
          )}
        />
      </DriverPage>
    );
  }
}

const cell = { flex: 1, paddingHorizontal: 4, fontSize: '$font_size_sm', textAlign: 'center' } as const;

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 12, backgroundColor: '$container_bg_color' },
  name: { ...cell, fontWeight: 'bold', color: '$primary_color' },
  time: { ...cell, color: '$text_color_secondary' },
});
