import { CStyleSheet } from '#/common-components/primitives';
import { SearchBar } from '#/common-components/rows';
import { inject } from '#/platform/stores';
import { DriverPage } from '#/shell/driver/DriverPage';
import { GoodsRowsPage, type GoodsRowsProps, type GoodsRowsState } from './GoodsRowsPage';

interface State extends GoodsRowsState {
  searchContent: string;
}

/** Finds goods to check by a code that the driver types. */
class SearchGoodsPage extends GoodsRowsPage<object, State> {
  override state: State = { counts: {}, searchContent: '' };

  protected query(request: object) {
    return this.props.mainCheckAction.mainCheckGetGoodsList(request);
  }

  override componentDidMount() {
    this.list.fill([], { searchContent: '' });
  }

  private readonly search = () => this.list.show({ searchContent: this.state.searchContent });

  override render() {
    return (
      <DriverPage
        title={
          <SearchBar
            clearable
            placeholder="请输入编码查询"
            value={this.state.searchContent}
            onChange={(searchContent: string) => this.setState({ searchContent })}
            onSearch={this.search}
            style={styles.search}
          />
        }
        onBack={this.goBack}
        right="搜索"
        onPressRight={this.search}
      >
        {this.renderList()}
      </DriverPage>
    );
  }
}

export default inject<GoodsRowsProps>('mainCheckAction')(SearchGoodsPage);

const styles = CStyleSheet.create({
  search: { width: '100%', paddingHorizontal: 0, backgroundColor: 'transparent' },
});
