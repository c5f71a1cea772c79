import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { sharedVisitOperations } from '../../visits/shared/operations';

const { getSaleAll } = callsOf(sharedVisitOperations);

/** Lets a manager choose whose tasks with VIP merchants to see. */
export default class VipSaleListPage extends PageBase {
  private readonly list = new PagedList({
    end: 'first answer',
    load: async () => (await getSaleAll({ data_type: 1 }, { showLoading: false })).saleVisitInfos,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DarkPage title="销售VIP商户任务">
        <SalesList
          list={this.list}
          numColumns={4}
          style={styles.card}
          renderItem={({ item: { bd_id, bd_name } }) => (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.person}
              onPress={() => this.goPage('VipTask', { saleId: bd_id })}
            >
              <StaticIcon icon="icon/icon_user" size={24} />
              <Text numberOfLines={1} style={styles.name}>
                {bd_name}
              </Text>
            </TouchableOpacity>
          )}
        />
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { flex: 1, margin: 8, borderRadius: 4, backgroundColor: colors.white },
  person: { width: '25%', alignItems: 'center', gap: 6, paddingVertical: 12, paddingHorizontal: 4 },
  name: { fontSize: 12, textAlign: 'center', color: colors.grey },
});
