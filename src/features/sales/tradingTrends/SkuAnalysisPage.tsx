import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/common-components/icons';
import { DropDownList } from '#/common-components/menus';
import { EmptyPlaceholder } from '#/common-components/sales/placeholders';
import { Button } from '#/facade/Button';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { useRows } from '#/shell/common/useRows';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { LoadFailure } from '../blocks/LoadFailure';
import { popupCard } from '../blocks/popupCard';
import { GoodsStrip } from './GoodsStrip';
import { type BoughtGoods, type GoodsCounts, type GoodsGroup, tradingTrendOperations } from './operations';
import { PurchaseCalendar } from './PurchaseCalendar';

const { getSkuCount, getSKUFilterMenu, getSkuList } = callsOf(tradingTrendOperations);
const clicks = salesClickIds.ViewSKUTrender;

/** By the ids of the groups. */
const groupClicks: Record<number, number | undefined> = {
  1: clicks.buyThisMonth,
  2: clicks.newAddition,
  3: clicks.buyMonthEnd,
  4: clicks.allSKU,
};
/** Bought this month for the first time. */
const NEW = 2;

const notes = [
  '"全部SKU”是指最近两个月购买的SKU',
  '“本月新增SKU”是指上个月未购买，本月新增购买的SKU',
  '“本月未购买SKU”是指上个月有购买，本月未购买的SKU',
  '“本月购买SKU”是指本月购买的sku',
];

const figures = [
  ['本月购买', 'curr_month_dis_sku_nums'],
  ['本月未购买', 'curr_month_dis_non_sku_nums'],
  ['本月新增', 'curr_month_dis_new_sku_nums'],
] as const;

interface GoodsProps {
  companyId: string;
  list: PagedList<BoughtGoods, number>;
  group?: number;
}

/** The goods of a group, and when the merchant bought the chosen one. */
function Goods({ companyId, list, group }: GoodsProps) {
  const { rows: goods, status } = useRows(list);
  const [pressed, press] = useState<BoughtGoods>();
  const chosen = goods.find(({ sku_id }) => sku_id === pressed?.sku_id) ?? goods[0];
  return (
    <>
      <View style={styles.goods}>
        <Text style={styles.heading}>选择商品</Text>
        {goods.length > 0 && (
          <GoodsStrip
            goods={goods}
            chosen={chosen}
            areNew={group === NEW}
            onChoose={press}
            onEndReached={list.more}
          />
        )}
        {status === 'emptyLoadFail' && <LoadFailure height={100} onRetry={list.reload} />}
        {goods.length === 0 && ['normal', 'loadAll'].includes(status) && (
          <EmptyPlaceholder tip="暂无购买sku记录" centerY style={styles.empty} />
        )}
      </View>
      <PurchaseCalendar key={chosen?.sku_id} companyId={companyId} skuId={chosen?.sku_id} />
    </>
  );
}

interface State {
  counts: GoodsCounts;
  groups: GoodsGroup[];
  group?: GoodsGroup;
  isChoosing: boolean;
}

/** Which goods a merchant buys, and on which days. */
export default class SkuAnalysisPage extends PageBase<object, State> {
  override state: State = { counts: {}, groups: [], isChoosing: false };

  private readonly companyId = this.getParam('companyId');
  private readonly list = new PagedList<BoughtGoods, number>({
    idOf: ({ sku_id }) => sku_id,
    load: async ({ pageNum: page, pageSize: size }, filter_type) =>
      (await getSkuList({ comp_id: this.companyId, page, size, filter_type })).sku_list,
  });

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      const merchant = { comp_id: this.companyId };
      getSkuCount(merchant)
        .then(counts => this.setState({ counts }))
        .catch(reportFault);
      getSKUFilterMenu(merchant)
        .then(({ calendar: groups = [] }) => {
          this.setState({ groups });
          if (groups.length > 0) this.show(groups[0]);
          else this.list.fill([]);
        })
        .catch(reportFault);
    });
  }

  private show(group: GoodsGroup) {
    this.setState({ group });
    this.list.show(group.id);
  }

  private report(click: number) {
    this.clickTrace(click, { comp_id: this.companyId });
  }

  private readonly explain = () => {
    this.report(clicks.dataDesc);
    popupCard('数据说明', close => (
      <>
        <View style={styles.notes}>
          {notes.map(note => (
            <Text key={note} style={styles.note}>
              {note}
            </Text>
          ))}
        </View>
        <Button type="primary" onPress={close}>
          知道了
        </Button>
      </>
    ));
  };

  private renderTitle() {
    const { groups, group, isChoosing } = this.state;
    return (
      <DropDownList
        data={groups.map(({ id: key, name: label }) => ({ key, label }))}
        value={group?.id}
        showIconOnChose
        style={styles.title}
        onShow={() => this.setState({ isChoosing: true })}
        onClose={() => this.setState({ isChoosing: false })}
        onItemPress={(_, index) => {
          const click = groupClicks[groups[index].id];
          if (click) this.report(click);
          this.show(groups[index]);
        }}
      >
        <Text style={styles.titleText}>{group?.name ?? 'SKU分析'}</Text>
        <CommonIcon name={isChoosing ? 'ic_arrow_up' : 'ic_arrow_down'} size={14} color="#333333" />
      </DropDownList>
    );
  }

  override render() {
    const { counts, group } = this.state;
    return (
      <SalesPage
        safe
        title={this.renderTitle()}
        onPressLeft={this.goBack}
        right={
          <Text accessibilityRole="button" style={styles.link} onPress={this.explain}>
            数据说明
          </Text>
        }
      >
        <View style={styles.counts}>
          {figures.map(([name, field], index) => (
            <Text key={field} style={[styles.count, index > 0 && styles.divided]}>
              {name} <Text style={styles.figure}>{counts[field] ?? 0}</Text>
              <Text style={styles.unit}>个</Text>
            </Text>
          ))}
        </View>
        <ScrollView>
          <Goods key={group?.id} companyId={this.companyId} list={this.list} group={group?.id} />
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 44 },
  titleText: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: '#333333' },
  link: { paddingVertical: 12, fontSize: 14, color: '#333333' },
  counts: { flexDirection: 'row', marginBottom: 12, paddingVertical: 12, backgroundColor: '#FFFFFF' },
  count: { flex: 1, fontSize: 14, lineHeight: 25, textAlign: 'center', color: '#333333' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#EEEEEE' },
  figure: { fontSize: 16, fontWeight: 'bold', color: '#3072F6' },
  unit: { fontSize: 14, color: '#3072F6' },
  goods: { minHeight: 150, marginBottom: 12, paddingTop: 14, backgroundColor: '#FFFFFF' },
  heading: { marginHorizontal: 16, fontSize: 14, fontWeight: 'bold', color: '#333333' },
  empty: { height: 80 },
  notes: { gap: 5 },
  note: { fontSize: 12, lineHeight: 18, color: '#333333' },
});
