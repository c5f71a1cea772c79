import { StyleSheet, Text, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { competitorOperations } from './operations';
import { ReportGoodsRow } from './ReportGoodsRow';
import type { ReportedGoodsGroup } from './records';

const { getSkuInfoByCompanyId } = callsOf(competitorOperations);

interface Params {
  companyType?: string | number;
  companyId?: Id;
}

/** The goods that were reported for a merchant, by day. */
export default class ReportedGoodsPage extends PageBase<Params> {
  private readonly companyType = this.getParam('companyType');

  private readonly list = new PagedList<ReportedGoodsGroup>({
    end: 'first answer',
    load: async () => {
      const groups = await getSkuInfoByCompanyId({
        company_id: this.getParam('companyId'),
        compete_company_type: this.companyType,
      });
      return groups
        .map(({ sku_time, sku_item = [] }) => ({
          sku_time,
          sku_item: sku_item.filter(({ sku_id }) => !isEmpty(sku_id)),
        }))
        .filter(({ sku_item }) => sku_item.length > 0);
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DarkPage title="商品需求">
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          loadAllText=""
          ItemSeparatorComponent={null}
          renderItem={({ item: { sku_time, sku_item = [] } }) => (
            <View style={styles.group}>
              <Text style={styles.time}>{sku_time}</Text>
              {sku_item.map(goods => (
                <ReportGoodsRow key={goods.sku_id} goods={goods} companyType={this.companyType} />
              ))}
            </View>
          )}
        />
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  group: { gap: 1 },
  time: { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 12, fontSize: 12, color: colors.grey },
});
