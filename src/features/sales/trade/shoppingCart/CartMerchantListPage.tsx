import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { shoppingCartOperations } from './operations';
import type { CartMerchant } from './records';

const { companyCartCompanyList } = callsOf(shoppingCartOperations);

/** The merchants who have put goods into their carts, for the salesperson to call on. */
export default class CartMerchantListPage extends PageBase {
  private readonly list = new PagedList<CartMerchant>({
    load: ({ pageNum: pageNo, pageSize }) => companyCartCompanyList({ pageNo, pageSize }),
    idOf: ({ company_id }) => company_id,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private open({ company_id }: CartMerchant) {
    this.clickTrace(salesClickIds.ViewShopingCartMerchantList.cell, {
      sale_id: sessionInfo.app.sales_id,
      comp_id: company_id,
    });
    this.goPage('StoreDetail', { companyId: company_id });
  }

  override render() {
    return (
      <SalesPage title="重点推荐" white>
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={() => this.open(item)}>
              <StaticIcon icon="icon/icon_shop_b" size={15} style={styles.icon} />
              <View style={styles.texts}>
                <Text style={styles.name}>{item.company_name}</Text>
                <Text style={styles.note}>{item.company_id}</Text>
              </View>
              <Text style={styles.note}>共{item.cart_ssu_num}类</Text>
              <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" />
            </TouchableOpacity>
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  list: { padding: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  icon: { alignSelf: 'flex-start', marginTop: 2 },
  texts: { flex: 1, gap: 4, marginHorizontal: 8 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
});
