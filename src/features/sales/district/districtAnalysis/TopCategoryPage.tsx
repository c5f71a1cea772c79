import { FlatList } from 'react-native';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { endAboveEdge } from '#/ui/common/layout/measures';
import { type CategorySales, RankLegend, rankRow } from './CategoryRankRow';

interface Params {
  list?: CategorySales[];
}

/** A whole ranking of categories. */
export default class TopCategoryPage extends PageBase<Params> {
  override render() {
    const list: CategorySales[] = this.getParam('list') || [];
    return (
      <SalesPage title="">
        <FlatList
          data={list}
          ListHeaderComponent={list.length > 0 ? RankLegend : undefined}
          contentContainerStyle={endAboveEdge}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => rankRow(item, index)}
        />
      </SalesPage>
    );
  }
}
