import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { stewardOperations } from './operations';
import type { StewardListItem } from './records';
import { stewardRows } from './stewardRows';

const { getDriverList } = callsOf(stewardOperations);

interface Params {
  companyId: Id;
}

/** The stewards that are advised for a merchant. */
export default class AdvisedStewardsPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly stewards = new PagedList<StewardListItem>({
    end: 'first answer',
    load: () => getDriverList({ company_id: this.companyId }),
  });

  private readonly rows = stewardRows(this.goPage, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => this.stewards.refresh());
  }

  private readonly search = () => this.goPage('ViewSearchDriverInput', { companyId: this.companyId });

  override render() {
    return (
      <SalesPage title="选择服务管家" style={styles.white}>
        {this.stewards.rows.length > 0 && (
          <View style={styles.bar}>
            <TouchableOpacity accessibilityRole="button" style={styles.search} onPress={this.search}>
              <StaticIcon icon="icon/search_gray" size={14} />
              <Text style={styles.hint}>从仓库搜索更多服务管家</Text>
            </TouchableOpacity>
          </View>
        )}
        <SalesList
          list={this.stewards}
          style={styles.list}
          {...this.rows}
          emptyText={
            <View style={styles.empty}>
              <Text style={styles.emptyText}>当前站区暂时没有可绑定的服务管家</Text>
              <Button type="primary" size="large" width={200} onPress={this.search}>
                去仓库搜索
              </Button>
            </View>
          }
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  list: { flex: 1 },
  bar: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.white },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 2,
    backgroundColor: colors.ground,
  },
  hint: { fontSize: 14, color: colors.hint },
  empty: { alignItems: 'center', gap: 24, paddingTop: 120 },
  emptyText: { fontSize: 14, color: colors.grey },
});
