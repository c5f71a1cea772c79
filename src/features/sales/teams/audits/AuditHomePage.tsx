/*
 * Lists the kinds of requests that the service offers, each with its count, and opens the list
 * behind the one pressed. The table `routes` links the two halves: loading drops every tool that
 * is not in it, and opening relies on that when it looks up the route. The count and the tool's
 * name travel on as parameters for the next page.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { listOf } from '#/platform/functions';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { auditOperations } from './operations';
import type { AuditTool } from './records';

const { checkTabList } = callsOf(auditOperations);

/**
 * The values are functions so that the role is read at the press, not when the module loads. A new
 * kind needs its entry here, or its row does not appear.
 */
const routes: Record<string, () => RouteName> = {
  crm_price_adjust: () => (sessionInfo.app.isManager ? 'ViewPriceCheckRecordList' : 'ViewPriceList'),
  crm_company_status_approval: () => 'StatusCheck',
  crm_company_status_appeal: () => 'AppealCheck',
};

/** What managers have to decide and salespeople have asked for, by kind. */
export default class AuditHomePage extends PageBase {
  private readonly tools = new PagedList<AuditTool>({
    end: 'first answer',
    // A tool without a name counts as the empty text, which is no key of the table, so it is
    // dropped too.
    load: async () => listOf(await checkTabList()).filter(({ tool_name_en = '' }) => tool_name_en in routes),
  });

  override componentDidMount() {
    this.tools.refresh();
  }

  private open({ tool_name_en = '', tool_name_zn, data_count }: AuditTool) {
    const route = routes[tool_name_en]();
    // For other tools this is `false`, and spreading `false` adds no fields; `showTopMenu` thus
    // reaches the price lists only.
    const forPrices = tool_name_en === 'crm_price_adjust' && { showTopMenu: true };
    this.goPage(route, { ...forPrices, data_count, title: tool_name_zn });
  }

  override render() {
    return (
      <SalesPage title="我的审核" style={styles.title}>
        <SalesList
          list={this.tools}
          emptyText=""
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => this.open(item)}>
              <Text style={styles.name}>{item.tool_name_zn}</Text>
              <CountBadge value={item.data_count} />
              <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" />
            </TouchableOpacity>
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  title: { backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    marginTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: 14, color: colors.ink },
});
