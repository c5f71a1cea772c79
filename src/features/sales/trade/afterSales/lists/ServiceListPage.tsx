import { StyleSheet, Text, View } from 'react-native';
import { laidOver } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { commonMiddlePlan } from '#/shell/sales/push/commonMiddlePlan';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { AfterSale } from '#/ui/sales/cards/AfterSale';
import { Filter, type SalesFilterResult } from '#/ui/sales/Filter';
import { Tabs } from '#/ui/sales/Tabs';
import { type CaseAction, itemOf, runCaseAction } from '../shared/caseActions';
import { type CaseButton, caseCard } from '../shared/caseCard';
import { openCase } from '../shared/openCase';
import { caseOperations } from '../shared/operations';
import type { CaseMenu, CaseRow } from '../shared/records';
import { chosenOf, defaultsOf, type FilterValues } from './filterValues';

const { getAfsMenu, getAfsList } = callsOf(caseOperations);
const clicks = salesClickIds.ViewServiceList;

const actionClicks: Record<CaseAction, number> = {
  claimExchange: clicks.goClaim,
  claimReplenish: clicks.goClaim,
  changeExchange: clicks.goChange,
  changeReplenish: clicks.goChange,
  cancelExchange: clicks.cancelExchange,
  cancelReplenish: clicks.cancelReplenish,
  collection: clicks.goCollection,
};

/** The colour of states that are neither good nor bad. */
const NEUTRAL = colors.ink;

interface Choice {
  menu?: CaseMenu;
  values: FilterValues;
}

/** All cases of the salesperson's merchants, by their kind, with what he can do about them. */
export default class ServiceListPage extends PageBase {
  private readonly menus = new Answer(() => getAfsMenu());
  /** The menus say what is chosen at first. */
  private readonly cases = new PagedList<CaseRow, Choice | undefined, string>({
    // A return can be about several lines of an order.
    idOf: ({ returnId, oiId }) => returnId && `${returnId} ${oiId}`,
    load: async ({ pageNum, pageSize }, asked) => {
      const [menu] = asked ? [asked.menu] : await this.menus.known();
      const choice = asked ?? { menu, values: defaultsOf(menu) };
      if (!menu) return { rows: [], choice };
      const query = { page: pageNum, pageSize, businessType: menu.businessType, ...choice.values };
      const { list, tipsMsg } = await getAfsList(query);
      return { rows: list, choice, rest: tipsMsg };
    },
  });

  override componentDidMount() {
    this.cases.refresh();
  }

  /** The menu of the tab on screen: the first one also when its cases couldn't be had. */
  private get menu() {
    return this.cases.choice?.menu ?? this.menus.value?.[0];
  }

  private get tabName() {
    return this.menu?.name ?? '';
  }

  private readonly changeTab = (_: unknown, tab: number) => {
    const menu = this.menus.value?.[tab];
    this.clickTrace(clicks.tabClick, { button_name: menu?.name });
    this.cases.show({ menu, values: defaultsOf(menu) });
  };

  private readonly changeFilter = (result: SalesFilterResult) => {
    const { activeFilterKey: key, selectFilter } = result;
    const chosen = selectFilter[key];
    this.clickTrace(key === 'nearDay' ? clicks.filterTime : clicks.filterStatus, {
      sort_name: Array.isArray(chosen) ? (chosen[0] as { label?: string } | undefined)?.label : undefined,
      button_name: this.tabName,
    });
    this.cases.show({ menu: this.menu, values: chosenOf(result) });
  };

  private readonly open = submitOnce(async (row: CaseRow) => {
    this.clickTrace(clicks.itemClick, { button_name: this.tabName });
    const item = itemOf(row);
    const { company_id, company_name, return_id } = item;
    const found = await commonMiddlePlan({ company_id, company_name, return_id, special_jump: '' });
    if (!this.props.navigation.isFocused()) return;
    openCase(this, laidOver(item, found.item), { itemDict: found.itemDict });
  });

  private readonly act = submitOnce(async ({ actionType }: CaseButton, row: CaseRow) => {
    this.clickTrace(actionClicks[actionType], { button_name: this.tabName });
    await runCaseAction(actionType, row, { page: this, from: 'ViewServiceList', reload: this.cases.reload });
  });

  private readonly renderCase = ({ item }: { item: CaseRow }) => (
    <AfterSale.Card
      data={caseCard(item)}
      style={styles.card}
      styles={item.statusColor === NEUTRAL ? neutralStatus : undefined}
      onPressContent={() => this.open(item)}
      onPressFooter={button => this.act(button, item)}
    />
  );

  override render() {
    const { value: menus = [] } = this.menus;
    const { menu } = this;
    const tab = Math.max(
      0,
      menus.findIndex(({ businessType }) => businessType === menu?.businessType),
    );
    return (
      <SalesPage title="售后服务" white>
        {menus.length > 0 && (
          <>
            <Tabs tabs={menus.map(({ name = '' }) => name)} activeTab={tab} onChange={this.changeTab} />
            <View style={styles.bar}>
              <View style={styles.filter}>
                {/* Each tab begins with its own defaults. */}
                <Filter
                  key={tab}
                  data={menus[tab].filter}
                  headerType="ellipse"
                  modalMode="drop"
                  onSelect={this.changeFilter}
                />
              </View>
              <Text style={styles.tips}>{this.cases.rest}</Text>
            </View>
          </>
        )}
        <SalesList
          list={this.cases}
          showsVerticalScrollIndicator={false}
          styles={{ itemSeparator: { height: 8 } }}
          renderItem={this.renderCase}
        />
      </SalesPage>
    );
  }
}

const neutralStatus = { contentBottom: { backgroundColor: colors.ground } };

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 12 },
  filter: { flex: 1 },
  tips: { flexShrink: 1, fontSize: 12, color: colors.ink },
  card: { marginHorizontal: 12 },
});
