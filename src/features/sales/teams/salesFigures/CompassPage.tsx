import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Navigator } from '#/ui/common/tabs/Navigator';
import { colors } from '#/ui/common/theme/colors';
import { daysAgo } from './days';
import { FiguresPage, type FiguresParams } from './FiguresPage';
import { salesFiguresOperations } from './operations';
import { Categories } from './sections/Categories';
import { CompanyTypes } from './sections/CompanyTypes';
import { CustomerCount } from './sections/CustomerCount';
import { SalesTrend } from './sections/SalesTrend';
import type { SectionProps } from './sections/section';
import { TopSku } from './sections/TopSku';

const { getCallTips } = callsOf(salesFiguresOperations);
const clicks = salesClickIds.ViewCompass;

const sections = [
  { label: '销售额', click: clicks.salesVolume, Section: SalesTrend },
  { label: '品类', click: clicks.category, Section: Categories },
  { label: 'TOP商品', click: clicks.topCommodities, Section: TopSku },
  { label: '商户类型', click: clicks.storeType, Section: CompanyTypes },
  { label: '商户数', click: clicks.storeNumber, Section: CustomerCount },
];

const tabLook = {
  autoWidth: true,
  scrollEnable: true,
  underlineType: 'underLabel',
  underlineWidth: 0,
  styles: { tab: { height: 49 }, inActiveTextStyle: { fontWeight: 'bold' }, underline: { height: 3 } },
} as const;

interface Params extends FiguresParams {
  name?: string;
}

/** How a salesperson or an organisation sells. */
export default class CompassPage extends FiguresPage<Params> {
  private readonly reminders = new Answer(async () => {
    const week = { startDate: daysAgo(7), endDate: daysAgo(1), is_week: 0 };
    return (await getCallTips({ ...this.subject, ...week })).list?.list ?? [];
  });

  override componentDidMount() {
    this.keepFresh(this.reminders);
    this.reminders.refresh();
  }

  private readonly reportNamed: SectionProps['report'] = click => this.report(clicks[click]);

  private readonly openReminders = () => {
    this.report(clicks.abnormal);
    this.goPage('ViewExcReminder', { ...this.subject, tipList: this.reminders.value });
  };

  private renderReminders() {
    const { length } = this.reminders.value ?? [];
    if (length === 0) return null;
    return (
      <View style={styles.banner}>
        <Text style={styles.bannerText}>当前全品类有{length}个异常提醒，请及时查看</Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={this.openReminders}>
          <Text style={styles.bannerText}>去查看</Text>
        </TouchableOpacity>
      </View>
    );
  }

  override render() {
    return (
      <SalesPage title={this.getParam('name')} onBack={() => this.leaveWith(clicks.back)}>
        <Navigator
          tabProps={tabLook}
          belowTabs={this.renderReminders()}
          onPress={(_, index) => this.report(sections[index].click)}
        >
          {sections.map(({ label, Section }) => (
            <Navigator.Item key={label} label={label} style={styles.section}>
              <Section subject={this.subject} report={this.reportNamed} />
            </Navigator.Item>
          ))}
        </Navigator>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 36,
    paddingHorizontal: 16,
    backgroundColor: colors.red,
  },
  bannerText: { fontSize: 12, color: colors.white },
  section: { marginBottom: 12, backgroundColor: colors.white },
});
