/*
 * Shows the visits that one manager joined, filtered by a period and by whether they are done.
 * Both filters form a single choice kept in the list, and choose merges a change to either of them
 * into it before the list is shown anew. The title doubles as the button of the status menu, whose
 * open state is the only state of the page itself. The number above the rows comes from the same
 * answer as the rows.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DropPanel } from '#/features/sales/blocks/DropPanel';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { visitOperations } from '../operations';
import { VisitPicture } from '../shared/cards/VisitPicture';
import type { VisitRecord } from '../shared/records';
import { DateTypeTabs, loadDateTypes } from './dateTypes';

const { getAccompList } = callsOf(visitOperations);

/**
 * The place in this array and the value sent are different things: place 0 sends -1, place 1 sends
 * 1 and place 2 sends 0. Title, menu and choice go by the place, so reordering the entries also
 * changes which one is chosen at the start.
 */
const statuses = [
  { name: '全部', value: -1 },
  { name: '已完成', value: 1 },
  { name: '未完成', value: 0 },
];

interface Choice {
  /**
   * The place among the date types, not the id that is sent.
   */
  activeTab: number;
  /** The place in the menu. */
  status: number;
}

interface Params {
  mock_position_id?: Id;
}

/** The visits to which one manager came along. */
export default class AccompanyListPage extends PageBase<Params, { isMenuOpen: boolean }> {
  override state = { isMenuOpen: false };

  /**
   * Read once for the life of the page; load does without a request when it is empty.
   */
  private readonly positionId = this.getParam('mock_position_id');
  private readonly dateTypes = new Answer(loadDateTypes);

  /**
   * The three types are the row, the filters and the count that is shown above the rows.
   */
  private readonly list = new PagedList<VisitRecord, Choice, Id>({
    choice: { activeTab: 0, status: 0 },
    // With the choice { activeTab: 0, status: 2 } it sends the id of the first date type and
    // accomp_status 0, the unfinished visits.
    load: async ({ offset, pageSize: limit }, { activeTab, status }) => {
      const date_type = (await this.dateTypes.known())[activeTab]?.date_type_id;
      // Without a manager or a known period there is nothing to ask for, so the list stays empty.
      // The date types are awaited first in either case.
      if (isEmpty(this.positionId) || date_type === undefined) return [];
      const { list, co } = await getAccompList({
        mock_position_id: this.positionId,
        accomp_status: statuses[status].value,
        date_type,
        offset,
        limit,
        // The service wants days, but goes by the type.
        start_date: '20190928',
        end_date: '20190928',
      });
      // An answer without a count shows 0, whereas '-' stands in the page as long as rest itself
      // is missing.
      return { rows: list, rest: co?.dates ?? 0 };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  /**
   * Only the named filter changes: from { activeTab: 2, status: 1 }, choosing { status: 0 } gives
   * { activeTab: 2, status: 0 }. The menu closes in any case, also when the tab is what was
   * changed.
   */
  private choose(change: Partial<Choice>) {
    this.setState({ isMenuOpen: false });
    this.list.show({ ...this.list.choice, ...change });
  }

  private renderTitle() {
    // Drives both the arrow and aria-expanded, so what is seen and what is read aloud agree.
    const { isMenuOpen } = this.state;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isMenuOpen}
        style={styles.title}
        onPress={() => this.setState({ isMenuOpen: !isMenuOpen })}
      >
        <Text
          style={styles.titleText}
        >{`${statuses[this.list.choice.status].name} ${isMenuOpen ? '▴' : '▾'}`}</Text>
      </TouchableOpacity>
    );
  }

  /**
   * Choosing an entry closes the menu through choose, and onClose does so without touching the
   * list.
   */
  private renderMenu() {
    return (
      <DropPanel onClose={() => this.setState({ isMenuOpen: false })}>
        {statuses.map(({ name }, index) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="menuitem"
            style={styles.option}
            onPress={() => this.choose({ status: index })}
          >
            <Text style={[styles.optionText, index === this.list.choice.status && styles.chosen]}>
              {name}
            </Text>
          </TouchableOpacity>
        ))}
      </DropPanel>
    );
  }

  /**
   * The menu is the last child of the content, so it is drawn over the tabs and rows where they
   * overlap.
   */
  override render() {
    return (
      <SalesPage title={this.renderTitle()} white>
        <View style={styles.content}>
          <DateTypeTabs
            dateTypes={this.dateTypes.value}
            activeTab={this.list.choice.activeTab}
            onChange={index => this.choose({ activeTab: index })}
          />
          <Text style={styles.count}>{`陪访人数：${this.list.rest ?? '-'}`}</Text>
          <SalesList list={this.list} renderItem={({ item }) => <AccompaniedVisit info={item} />} />
          {this.state.isMenuOpen && this.renderMenu()}
        </View>
      </SalesPage>
    );
  }
}

const AccompaniedVisit = ({ info }: { info: VisitRecord }) => {
  // The number 1 and the text '1' both count as done. A missing status becomes NaN and so shows as
  // unfinished.
  const isDone = Number(info.accomp_status) === 1;
  return (
    <View style={styles.visit}>
      <VisitPicture images={info.comp_images} size={72} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.merchant}>
            {info.comp_name}
          </Text>
          <Text style={[styles.status, isDone && styles.done]}>{isDone ? '完成' : '未完成'}</Text>
        </View>
        <Text style={styles.seller}>{`陪访人：${info.bd_name ?? ''}`}</Text>
        <Text style={styles.date}>{info.date_key}</Text>
      </View>
    </View>
  );
};

/**
 * The entry done holds just a background and has to come after status in the style array, where it
 * replaces the orange one.
 */
const styles = StyleSheet.create({
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  titleText: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  content: { flex: 1 },
  option: { padding: 14 },
  optionText: { fontSize: 14, textAlign: 'center', color: colors.ink },
  chosen: { color: colors.blue },
  count: { paddingHorizontal: 16, paddingVertical: 10, fontSize: 12, color: colors.grey },
  visit: { flexDirection: 'row', gap: 12, padding: 12, backgroundColor: colors.white },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  merchant: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  status: {
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 2,
    fontSize: 10,
    color: colors.white,
    backgroundColor: '#FF8F1F',
  },
  done: { backgroundColor: colors.green },
  seller: { fontSize: 12, color: colors.darkGrey },
  date: { fontSize: 12, color: colors.grey },
});
