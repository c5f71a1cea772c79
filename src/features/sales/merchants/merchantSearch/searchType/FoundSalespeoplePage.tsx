import { StyleSheet, View } from 'react-native';
import { SalerCard } from '#/features/sales/blocks/salespeople/SalerCard';
import { salespeopleList } from '#/features/sales/blocks/salespeople/salespeopleList';
import { salespersonParams } from '#/features/sales/blocks/salespeople/salespersonPages';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { commonStyles } from '#/ui/sales/commonStyles';
import { KeywordBar } from './KeywordBar';

interface Params {
  keyWord?: string;
}

/** The salespeople whom a name finds. */
export default class FoundSalespeoplePage extends PageBase<Params, { keyword: string }> {
  override state = { keyword: String(this.params?.keyWord ?? '') };

  private readonly list = salespeopleList();

  override componentDidMount() {
    this.list.show(this.state.keyword);
  }

  private readonly search = (keyword: string) => {
    this.setState({ keyword });
    this.list.show(keyword);
  };

  override render() {
    return (
      <View style={commonStyles.page}>
        <KeywordBar
          page={this}
          keyword={this.state.keyword}
          hintText="请输入想搜索的销售姓名"
          onChange={this.search}
        />
        <SalesList
          list={this.list}
          emptyText="未搜到对应结果，换个搜索条件试试"
          ItemSeparatorComponent={null}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <SalerCard info={item} onPress={() => this.goPage('SaleDetail', salespersonParams(item))} />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 30, gap: 12 },
});
