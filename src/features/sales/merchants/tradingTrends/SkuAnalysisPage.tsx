import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PagedList } from '#/shell/common/PagedList';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { DropDownList } from '#/ui/common/menus/DropDownList';
import { colors } from '#/ui/common/theme/colors';
import { explainGroups } from './explainGroups';
import { type BoughtGoods, tradingTrendOperations } from './operations';
import { PurchasedGoods } from './PurchasedGoods';

const { getSkuCount, getSKUFilterMenu, getSkuList } = callsOf(tradingTrendOperations);
const clicks = salesClickIds.ViewSKUTrender;

/** By the ids of the groups. */
const groupClicks: Record<number, number | undefined> = {
  1: clicks.buyThisMonth,
  2: clicks.newAddition,
  3: clicks.buyMonthEnd,
  4: clicks.allSKU,
};

const figures = [
  ['本月购买', 'curr_month_dis_sku_nums'],
  ['本月未购买', 'curr_month_dis_non_sku_nums'],
  ['本月新增', 'curr_month_dis_new_sku_nums'],
] as const;

interface Params {
  companyId: Id;
}

interface State {
  isChoosing: boolean;
}

/** Which goods a merchant buys, and on which days. */
export default class SkuAnalysisPage extends PageBase<Params, State> {
  override state: State = { isChoosing: false };

  private readonly companyId = this.getParam('companyId');
  private readonly counts = new Answer(() => getSkuCount({ comp_id: this.companyId }));
  private readonly groups = new Answer(
    async () => (await getSKUFilterMenu({ comp_id: this.companyId })).calendar ?? [],
    true,
  );
  private readonly list = new PagedList<BoughtGoods, number | undefined>({
    idOf: ({ sku_id }) => sku_id,
    load: async ({ pageNum: page, pageSize: size }, chosen) => {
      const filter_type = chosen ?? (await this.groups.known())[0]?.id;
      if (filter_type === undefined) return [];
      const { sku_list: rows } = await getSkuList({ comp_id: this.companyId, page, size, filter_type });
      return { rows, choice: filter_type };
    },
  });

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.keepFresh(this.groups);
      this.counts.refresh();
      this.list.refresh();
    });
  }

  private report(click: number) {
    this.clickTrace(click, { comp_id: this.companyId });
  }

  private readonly explain = () => {
    this.report(clicks.dataDesc);
    explainGroups();
  };

  private renderTitle() {
    const { isChoosing } = this.state;
    const { value: groups = [] } = this.groups;
    const { choice: group } = this.list;
    return (
      <DropDownList
        data={groups.map(({ id: key, name: label }) => ({ key, label }))}
        value={group}
        showIconOnChose
        centered
        style={styles.title}
        onShow={() => this.setState({ isChoosing: true })}
        onClose={() => this.setState({ isChoosing: false })}
        onItemPress={(_, index) => {
          const click = groupClicks[groups[index].id];
          if (click) this.report(click);
          this.list.show(groups[index].id);
        }}
      >
        <Text style={styles.titleText}>{groups.find(({ id }) => id === group)?.name ?? 'SKU分析'}</Text>
        <CommonIcon name={isChoosing ? 'ic_arrow_up' : 'ic_arrow_down'} size={16} color={colors.ink} />
      </DropDownList>
    );
  }

  override render() {
    const { choice: group } = this.list;
    return (
      <SalesPage title={this.renderTitle()} right="数据说明" onPressRight={this.explain}>
        <View style={styles.counts}>
          <AnswerView answer={this.counts} height={25}>
            {counts =>
              figures.map(([name, field], index) => (
                <Text key={field} style={[styles.count, index > 0 && styles.divided]}>
                  {name} <Text style={styles.figure}>{counts[field] ?? 0}</Text>
                  <Text style={styles.unit}>个</Text>
                </Text>
              ))
            }
          </AnswerView>
        </View>
        <PageScroll>
          <PurchasedGoods key={group} companyId={this.companyId} list={this.list} group={group} />
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 44 },
  titleText: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  counts: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginBottom: 12,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  count: { flex: 1, fontSize: 14, lineHeight: 25, textAlign: 'center', color: colors.ink },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colors.line },
  figure: { fontSize: 16, fontWeight: 'bold', color: colors.blue },
  unit: { fontSize: 14, color: colors.blue },
});
