import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { Profit } from '#/ui/common/cards/Profit';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { DetailsItem } from './DetailsItem';
import { operations } from './operations';
import { PeriodBar } from './PeriodBar';
import { type PeriodChoice, periodOf } from './period';
import type { DetailCard, PeriodFields, TaskIncome } from './records';

const { getTaskIncomeDetail } = callsOf(operations);

interface Answered extends PeriodFields {
  sections: TaskIncome[];
}

type Row = { id: string } & ({ section: TaskIncome; isOpen: boolean } | { card: DetailCard });

/** The income of a month or a day, task bill by task bill. One of them is unfolded at a time. */
export default class TaskIncomeDetailPage extends PageBase {
  /** The id of the task bill that is unfolded. */
  private open?: string;
  private readonly list = new PagedList<Row, PeriodChoice, Answered>({
    end: 'first answer',
    idOf: ({ id }) => id,
    load: async (_, choice) => {
      const request = { ...this.params, ...choice };
      const answer = await getTaskIncomeDetail(request);
      const { taskList: sections = [], ...period } = answer ?? {};
      return { rows: this.rowsOf(sections), rest: { ...period, sections } };
    },
  });

  override componentDidMount() {
    this.list.show({});
  }

  private readonly rowsOf = (sections: TaskIncome[]): Row[] =>
    sections.flatMap(section => {
      // Some bills share a number, and then perhaps the cards of one of them.
      const sharing = sections.filter(({ taskbillNo }) => taskbillNo === section.taskbillNo);
      const { data = [] } = [section, ...sharing].find(({ data }) => data?.length) ?? section;
      const id = `${section.taskbillNo} ${sharing.indexOf(section)}`;
      const isOpen = id === this.open;
      const cards = isOpen ? data.filter(({ header }) => header?.show !== 'false') : [];
      return [{ id, section, isOpen }, ...cards.map((card, place) => ({ id: `${id} ${place}`, card }))];
    });

  private fold(id: string) {
    this.open = id === this.open ? undefined : id;
    // Not in place of a load: one that is under way goes on.
    this.list.adapter.updateList(this.rowsOf(this.list.rest?.sections ?? []));
  }

  private readonly renderRow = (row: Row) => {
    if ('card' in row) return <DetailsItem itemData={row.card} onPress={this.serverJumpTo} />;
    const { id, section, isOpen } = row;
    const { taskbillNo, taskAmount, tips, departTime, isShowData } = section;
    const arrow = isOpen ? 'open' : 'close';
    return (
      <Profit
        data={{ title: taskbillNo, value: taskAmount, tips, subtitles: departTime ? [departTime] : [] }}
        headerType={isShowData === 'false' ? 'null' : arrow}
        style={styles.section}
        onPressHeader={() => this.fold(id)}
      />
    );
  };

  override render() {
    const period = periodOf(this.list);
    const { title, rightStrOne, rightStrTwo, action_type, action_content } = period;
    return (
      <DriverPage
        title={title}
        right="规则"
        onPressRight={() => this.serverJumpTo({ action_type, action_content, useNativeRouter: true })}
      >
        <PeriodBar
          period={period}
          caption={rightStrTwo}
          amount={rightStrOne}
          onChoose={timestamp => this.list.show({ timestamp })}
        />
        <DriverList
          list={this.list}
          ItemSeparatorComponent={Gap}
          // A list loses its place among rows that stick to the top and aren't drawn.
          initialNumToRender={Number.POSITIVE_INFINITY}
          stickyHeaderIndices={this.list.rows.flatMap((row, index) => ('section' in row ? index : []))}
          renderItem={({ item }) => this.renderRow(item)}
        />
      </DriverPage>
    );
  }
}

const Gap = () => <View style={styles.gap} />;

const styles = CStyleSheet.create({
  section: { padding: 12, backgroundColor: '$container_bg_color' },
  gap: { height: 8 },
});
