import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { MulTags } from '#/ui/sales/cards/StoreListCard/tags';
import { SingleTab } from '#/ui/sales/cards/storeQuotas/SingleTab';
import { DarkPage } from '../../blocks/DarkPage';
import { type EnterpriseRecord, figuresOf } from '../../blocks/EnterpriseRow';
import { blockOperations, type MerchantRecord } from '../../blocks/operations';
import { salespeopleOperations } from './operations';

const { getCorpDetail } = callsOf(salespeopleOperations);
const { getCompanyList } = callsOf(blockOperations);

interface Params {
  corp_id?: Id;
  name?: string;
  saleId?: Id;
  positionId?: Id;
}

/** An enterprise with its shops. */
export default class EnterprisePage extends PageBase<Params> {
  private readonly corp_id = this.getParam('corp_id');

  private readonly enterprise = new Answer(() => getCorpDetail({ corp_id: this.corp_id }));
  private readonly shops = new PagedList<MerchantRecord>({
    idOf: ({ id }) => id,
    load: async ({ offset, pageSize }) => {
      const filter = { corp_id: this.corp_id };
      const { total, companies } = await getCompanyList({
        offset,
        comp_type: 1,
        filter,
        limit: pageSize,
      });
      return { rows: companies, total };
    },
  });

  override componentDidMount() {
    const { saleId, positionId } = this.params ?? {};
    if (!isEmpty(saleId)) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
    this.keepFresh(this.enterprise);
    this.enterprise.refresh();
    this.shops.refresh();
  }

  private readonly openShop = ({ id, position_id }: MerchantRecord) =>
    this.goPage('StoreDetail', { companyId: id, positionId: position_id });

  override render() {
    const known: EnterpriseRecord = { corp_id: this.corp_id, name: this.getParam('name') };
    const enterprise = this.enterprise.value ?? known;
    return (
      <DarkPage isWhole title={this.getParam('name')}>
        <SalesList
          list={this.shops}
          emptyText={<Text style={styles.empty}>当前列表无数据</Text>}
          renderItem={({ item }) => (
            <StoreListCard
              info={item}
              needAddress={false}
              goDetail={() => this.openShop(item)}
              style={styles.shop}
            />
          )}
          ListHeaderComponent={
            <>
              <View style={styles.card}>
                <StoreTitle info={{ comp_id: enterprise.corp_id, comp_name: enterprise.name }} />
                <MulTags info={enterprise} />
                <View style={styles.figures}>
                  {figuresOf(enterprise).map(({ title, value }) => (
                    <SingleTab key={title} title={title} text={value} />
                  ))}
                </View>
              </View>
              <View style={styles.title}>
                <Text style={styles.name}>所属门店</Text>
                <Text style={styles.count}>门店数:{this.shops.total ?? '-'}</Text>
              </View>
            </>
          }
        />
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, paddingHorizontal: 10, paddingVertical: 14, backgroundColor: colors.white },
  figures: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 12 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: colors.white,
  },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 12, color: colors.grey },
  shop: { borderRadius: 8 },
  empty: { marginVertical: 120, fontSize: 14, textAlign: 'center', color: colors.white },
});
