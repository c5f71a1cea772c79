import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { type EnterpriseRecord, EnterpriseRow } from '../../blocks/EnterpriseRow';
import type { MerchantRecord } from '../../blocks/operations';
import { salespeopleOperations } from './operations';

const { getCorpDetail, getCompanyList } = callsOf(salespeopleOperations);

interface Params {
  corp_id?: Id;
  name?: string;
  saleId?: Id;
  positionId?: Id;
}

interface State {
  enterprise: EnterpriseRecord;
  total: number;
}

/** An enterprise with its shops. */
export default class EnterprisePage extends PageBase<Params, State> {
  private readonly corp_id = this.getParam('corp_id');
  override state: State = { enterprise: { corp_id: this.corp_id, name: this.getParam('name') }, total: 0 };

  private readonly shops = new PagedList<MerchantRecord>({
    idOf: ({ id }) => id,
    load: async ({ offset, pageSize }) => {
      const { corp_id } = this;
      const [enterprise, { total = 0, companies }] = await Promise.all([
        offset === 0 ? getCorpDetail({ corp_id }) : this.state.enterprise,
        getCompanyList({ offset, comp_type: 1, filter: { corp_id }, limit: pageSize }),
      ]);
      return { rows: companies, total, apply: () => this.setState({ enterprise, total }) };
    },
  });

  override componentDidMount() {
    const { saleId, positionId } = this.params ?? {};
    if (!isEmpty(saleId)) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
    this.shops.refresh();
  }

  private readonly openShop = ({ id, position_id }: MerchantRecord) =>
    this.goPage('StoreDetail', { companyId: id, positionId: position_id });

  override render() {
    const { enterprise, total } = this.state;
    return (
      <View style={styles.page}>
        <View style={styles.head}>
          <NavigationBar title={this.getParam('name')} />
        </View>
        <SalesList
          list={this.shops}
          emptyText="当前列表无数据"
          renderItem={({ item }) => (
            <StoreListCard info={item} needAddress={false} goDetail={() => this.openShop(item)} />
          )}
          ListHeaderComponent={
            <>
              <View style={styles.card}>
                <EnterpriseRow info={enterprise} />
              </View>
              <View style={styles.title}>
                <Text style={styles.name}>所属门店</Text>
                <Text style={styles.count}>门店数:{total}</Text>
              </View>
            </>
          }
        />
      </View>
    );
  }
}

const DARK = colors.slate;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  head: { backgroundColor: DARK },
  card: { paddingHorizontal: 10, backgroundColor: DARK },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: colors.white,
  },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 12, color: colors.grey },
});
