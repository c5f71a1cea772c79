import { StyleSheet, View } from 'react-native';
import type { PagedListViewProps } from '#/shell/common/PagedListView';
import { SalesList } from '#/shell/sales/SalesList';
import type { FilteredList } from './merchantFilter/FilteredList';
import { type ListMenu, MerchantFilterBar } from './merchantFilter/MerchantFilterBar';

interface Props<Row> extends Omit<PagedListViewProps<Row, FilteredList<Row>['filter']['params']>, 'list'> {
  source: FilteredList<Row>;
  /** None shows no filter bar. */
  menus?: readonly ListMenu[];
  /** Room between the status bar and the open menu, as high as what stands above the list. */
  top?: number;
}

/** Merchants under the menus that filter and sort them. */
export const MerchantListView = <Row,>({ source, menus = [], top, ...list }: Props<Row>) => (
  <View style={styles.fill}>
    {menus.length > 0 && <MerchantFilterBar source={source} menus={menus} top={top} />}
    <SalesList
      list={source.list}
      emptyText="未搜到对应结果，换个搜索条件试试"
      ItemSeparatorComponent={null}
      {...list}
    />
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
