import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { RichText } from '#/ui/sales/RichText';
import { CardHeader } from '../cards/CardHeader';
import { cardStyles } from '../cards/styles';
import { merchantOf } from '../shared/merchants';
import type { PeriodFigures } from '../shared/records';

const { afterSale, performance } = salesClickIds.ViewServiceEvaluation;

type Bands = 'after_sale' | 'performance';

interface Tab {
  name: string;
  /** Without any, those of the tab before stay. */
  shows?: { bands: Bands; click: number };
}

const tabs: readonly Tab[] = [
  { name: '售后情况', shows: { bands: 'after_sale', click: afterSale } },
  { name: '履约情况', shows: { bands: 'performance', click: performance } },
];
const tabsWithServices: readonly Tab[] = [...tabs, { name: '服务明细' }];

const marks = {
  b: { fontSize: 12, fontWeight: 'bold', color: colors.ink },
  span: { fontSize: 12, fontWeight: 'bold', color: colors.blue },
} as const;

const FigureBox = ({ desc, content = [] }: PeriodFigures) => (
  <View style={[cardStyles.box, styles.box]}>
    {content.length === 0 ? (
      <EmptyPlaceholder tip="暂无数据" centerY />
    ) : (
      <>
        <Text style={styles.desc}>{desc}</Text>
        {content.map(({ field_name, value }) => (
          <View key={field_name} style={styles.figure}>
            <Text style={styles.name}>{field_name}：</Text>
            <RichText html={`<b>${isEmpty(value) ? '--' : value}</b>`} styles={marks} style={styles.value} />
          </View>
        ))}
      </>
    )}
  </View>
);

interface Params {
  selIndex?: string | number;
  companyId: Id;
}

interface State {
  bands: Bands;
}

interface Own {
  /** Whether there is a third tab, for the single services. */
  withServices?: boolean;
}

/** How well the merchant was served in the last 7 and 30 days, by bands of goods. */
export default class ServiceEvaluationPage extends PageBase<Params, State, Own> {
  private readonly firstTab = Number(this.getParam('selIndex')) === 1 ? 1 : 0;
  override state: State = { bands: this.firstTab === 1 ? 'performance' : 'after_sale' };

  private readonly merchant = merchantOf(this, this.getParam('companyId'));

  override componentDidMount() {
    this.checkParams(['companyId'], () => this.merchant.quota.refresh());
  }

  override render() {
    return (
      <SalesPage title="服务测评">
        <View style={styles.tabs}>
          <SegmentedButtons
            buttons={this.props.withServices ? tabsWithServices : tabs}
            type="slider"
            autoWidth
            bold
            height={44}
            defaultActIndex={this.firstTab}
            onPress={({ shows }) => {
              if (!shows) return;
              this.setState({ bands: shows.bands });
              this.clickTrace(shows.click, { comp_id: this.merchant.companyId });
            }}
          />
        </View>
        <AnswerView answer={this.merchant.quota}>
          {quota => (
            <PageScroll style={styles.page} contentContainerStyle={styles.bands}>
              {(quota[this.state.bands] ?? []).map(({ band_name, seven_day, thirty_day }) => (
                <View key={band_name}>
                  <CardHeader title={band_name} />
                  <View style={styles.boxes}>
                    <FigureBox {...seven_day} />
                    <FigureBox {...thirty_day} />
                  </View>
                </View>
              ))}
            </PageScroll>
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

const GAP = 20;

const styles = StyleSheet.create({
  tabs: { marginBottom: 12, backgroundColor: colors.white },
  page: { backgroundColor: colors.white },
  bands: { paddingBottom: 24 },
  boxes: { flexDirection: 'row', gap: GAP, marginHorizontal: 16, marginBottom: 12 },
  box: { width: (deviceWidth - 32 - GAP) / 2, minHeight: 83, marginHorizontal: 0, gap: 6, paddingTop: 0 },
  desc: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#F5F0F2',
    fontSize: 14,
    lineHeight: 36,
    color: colors.ink,
  },
  figure: { flexDirection: 'row' },
  name: { fontSize: 12, color: colors.ink },
  value: { flex: 1, fontSize: 12 },
});
