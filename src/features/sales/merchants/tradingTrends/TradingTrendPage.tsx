import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Chart } from '#/ui/sales/charts';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { DateSectionHeader } from '../../blocks/DateSectionHeader';
import { NoFigures } from '../../blocks/trends/NoFigures';
import { RatioCardList, salesRatio } from '../../blocks/trends/RatioCardList';
import { ShareRing } from '../../blocks/trends/ShareRing';
import { tradingTrendOperations } from './operations';
import { orderTrend } from './orderTrend';

const { getClassPie } = callsOf(tradingTrendOperations);
const clicks = salesClickIds.ViewTradingTrend;

const periods = [
  { name: '近七天', filter_type: 1, since: '7天前', click: clicks.nearlyWeek },
  { name: '近30天', filter_type: 2, since: '31天前', click: clicks.nearlyMonth },
];

interface Props {
  comp_id: Id;
  report: (click: number) => void;
}

const NO_FIGURES = '当前日期暂无购买品类数据';

/** What the merchant's last orders came to; a press shows them larger. */
const OrderTrend = ({ comp_id, onPress }: { comp_id: Id; onPress: () => void }) => (
  <View style={styles.section}>
    <DateSectionHeader border title="订单趋势分析" />
    <AnswerView height={300} load={() => orderTrend({ filter_type: 1, comp_id }, true)}>
      {option =>
        option.series.length > 0 ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="查看订单趋势"
            activeOpacity={1}
            style={styles.chart}
            onPress={onPress}
          >
            <View pointerEvents="none">
              <Chart option={option} width={deviceWidth - 24} height={300} padding={[40, 40, 40, 60]} />
            </View>
          </TouchableOpacity>
        ) : (
          <NoFigures tip={NO_FIGURES} />
        )
      }
    </AnswerView>
  </View>
);

/** What kinds of goods he bought. */
function Categories({ comp_id, report }: Props) {
  const [{ filter_type, since }, choose] = useState(periods[0]);
  return (
    <View style={styles.section}>
      <DateSectionHeader border title="购买品类分布">
        <SegmentedButtons
          buttons={periods}
          onPress={chosen => {
            choose(chosen);
            report(chosen.click);
          }}
        />
      </DateSectionHeader>
      <AnswerView
        height={300}
        load={type => getClassPie({ filter_type: type, comp_id })}
        choice={filter_type}
      >
        {({ list = [] }) =>
          list.length > 0 ? (
            <View style={styles.categories}>
              <ShareRing
                shares={list.map(({ class1_name: name, class_ratio: value }) => ({ name, value }))}
                width={deviceWidth - 12}
                height={300}
              />
              <RatioCardList
                cards={list.map(({ class1_name, current_amount, class_ratio, range }) =>
                  salesRatio(
                    { class_name: class1_name, amount: current_amount, proportion: class_ratio, range },
                    since,
                  ),
                )}
              />
            </View>
          ) : (
            <NoFigures tip={NO_FIGURES} />
          )
        }
      </AnswerView>
    </View>
  );
}

interface Params {
  companyId: Id;
}

/** How much a merchant buys, and what. */
export default class TradingTrendPage extends PageBase<Params> {
  private readonly comp_id = this.getParam('companyId');

  override componentDidMount() {
    this.checkParams(['companyId'], () => nativeBridge.supportPan(false));
  }

  private readonly report = (click: number) => this.clickTrace(click, { comp_id: this.comp_id });

  private readonly openTrend = () => {
    this.report(clicks.trending);
    this.goPage('ViewOrderTrender', { baseParams: JSON.stringify({ comp_id: this.comp_id }) });
  };

  override render() {
    return (
      <SalesPage title="交易趋势">
        <PageScroll>
          <OrderTrend comp_id={this.comp_id} onPress={this.openTrend} />
          <Categories comp_id={this.comp_id} report={this.report} />
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  section: { marginBottom: 20, backgroundColor: colors.white },
  chart: { marginHorizontal: 12 },
  categories: { gap: 6, marginHorizontal: 6, marginBottom: 16 },
});
