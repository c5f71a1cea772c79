import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { InfoPopup, type InfoPopupHandle } from '#/ui/sales/controls/InfoPopup';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { Menu, type WithMenu } from '#/ui/sales/Menu';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { visitOperations } from '../operations';
import type { SalespersonVisits, TeamVisits } from '../records';
import { dateFields, type PeriodSearch, periods } from '../shared/periods/periods';
import { CoverageCard } from './CoverageCard';
import { type FigureTarget, SalespersonFigures } from './SalespersonFigures';

const { getSaleAll } = callsOf(visitOperations);

const tabs = [{ name: '拜访记录' }, { name: '拜访计划' }];

const definitions = [
  '拜访覆盖率：拜访数(到店去重)/私海商户总数*100%',
  '未到店操作覆盖率：拜访数（非到店去重）/私海商户总数*100%',
];

interface Choice extends PeriodSearch {
  showPlans: boolean;
}

/** The visits and plans of all salespeople whom a manager leads, with the way to those of each. */
class TeamFiguresPage extends PageBase<object, object, WithMenu> {
  private info?: InfoPopupHandle;
  private readonly list = new PagedList<SalespersonVisits, Choice, TeamVisits>({
    choice: { showPlans: false, periodKey: periods[0].key },
    from: 'last page',
    load: async ({ pageNum: page }, { showPlans, ...search }) => {
      const period = showPlans ? { data_type: 1 } : { data_type: search.periodKey, ...dateFields(search) };
      const figures = await getSaleAll({ ...period, page });
      return { rows: figures.saleVisitInfos, rest: figures };
    },
  });

  private get search(): PeriodSearch {
    const { showPlans: _, ...search } = this.list.choice;
    return search;
  }

  private readonly choosePeriod = (search: PeriodSearch) =>
    this.list.show({ showPlans: this.list.choice.showPlans, ...search });

  private readonly chooseTab = (_: unknown, index: number) =>
    this.list.show({ ...this.list.choice, showPlans: index === 1 });

  private open(target: FigureTarget, row: SalespersonVisits) {
    const person = { saleId: row.bd_id, saleName: row.bd_name, positionId: row.position_id };
    if (target === 'visits') this.goPage('SaleVisitList', { ...person, ...this.search });
    else if (target === 'doubted') this.goPage('ViewSaleVisitListAbnormal', { ...row, ...this.search });
    else this.goPage('ViewTodayVisit', { is_today: target === 'today' ? 1 : 2, ...person });
  }

  override render() {
    const { choice, rest: figures } = this.list;
    const { showPlans } = choice;
    return (
      <SalesPage title="销售拜访" right="数据说明" onPressRight={() => this.info?.open()}>
        <SegmentedButtons type="slider" autoWidth bold buttons={tabs} onPress={this.chooseTab} />
        <SalesList
          list={this.list}
          emptyText={<NoDataText text="无数据" />}
          loadAllText="没有更多数据"
          ListHeaderComponent={
            <>
              <CoverageCard
                menu={this.props.menu}
                showPlans={showPlans}
                figures={figures}
                onSearch={this.choosePeriod}
              />
              <Text style={styles.count}>{`所属销售数：${figures ? (figures.sale_num ?? 0) : '-'}`}</Text>
            </>
          }
          renderItem={({ item, index }) => (
            <SalespersonFigures
              info={item}
              index={index}
              showPlans={showPlans}
              onPress={target => this.open(target, item)}
            />
          )}
        />
        <InfoPopup
          title="数据说明"
          onRef={info => {
            this.info = info;
          }}
          renderChild={() =>
            definitions.map(text => (
              <Text key={text} style={styles.definition}>
                {text}
              </Text>
            ))
          }
        />
      </SalesPage>
    );
  }
}

export default Menu(observer(TeamFiguresPage));

const styles = StyleSheet.create({
  count: { paddingHorizontal: 16, paddingVertical: 10, fontSize: 12, color: colors.grey },
  definition: { marginBottom: 8, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
