import { StyleSheet, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import type { MerchantRecord } from '../../blocks/operations';
import { type ConditionTag, merchantPoolsOperations } from './operations';

const { searchGetTags, searchGetCompanyList } = callsOf(merchantPoolsOperations);

interface Params {
  es_condition?: string | number;
  title?: string;
}

/** The merchants that meet a condition of the service, which may split them by tags. */
export default class ConditionMerchantListPage extends PageBase<Params> {
  private readonly tags = new Answer(() => this.loadTags());
  private readonly list = new PagedList<MerchantRecord, ConditionTag['id']>({
    end: 'empty page',
    idOf: ({ comp_id }) => comp_id,
    load: async ({ offset, pageSize }, chosen) => {
      const tag = chosen ?? (await this.tags.known())[0]?.id;
      const { companies } = await searchGetCompanyList({ limit: pageSize, offset, block_ids: [tag] });
      return { rows: companies, choice: tag };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private async loadTags() {
    const tags = await searchGetTags({ es_item_id: this.params?.es_condition || '' });
    return tags.map(tag => ({ ...tag, name: tag.filter_name }));
  }

  override render() {
    const { value: tags = [] } = this.tags;
    return (
      <SalesPage title={this.params?.title || '标题'}>
        {tags.length > 2 && (
          <View style={styles.tags}>
            <SegmentedButtons
              autoWidth
              bold
              type="slider"
              height={44}
              buttons={tags}
              onPress={({ id }) => this.list.show(id)}
            />
          </View>
        )}
        <SalesList
          list={this.list}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <StoreListCard
              info={item}
              goDetail={companyId => this.goPage('StoreDetail', { companyId, positionId: item.position_id })}
            />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  tags: { backgroundColor: colors.white },
  list: { padding: 10 },
});
