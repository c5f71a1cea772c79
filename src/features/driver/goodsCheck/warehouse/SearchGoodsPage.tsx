import { callsOf } from '#/shell/driver/feature';
import { SearchPage } from '#/shell/driver/SearchPage';
import { GoodsRowsPage } from './GoodsRowsPage';
import type { GoodsPageRequest } from './goodsRequest';
import { warehouseCheckOperations } from './operations';

const { mainCheckGetGoodsList } = callsOf(warehouseCheckOperations);

interface State {
  searchContent: string;
}

/** Finds goods to check by a code that the driver types. */
export default class SearchGoodsPage extends GoodsRowsPage<object, State> {
  override state: State = { searchContent: '' };

  protected query(request: GoodsPageRequest) {
    return mainCheckGetGoodsList(request);
  }

  override componentDidMount() {
    this.list.fill([], { searchContent: '' });
  }

  private readonly search = (code: string) => this.list.show({ searchContent: code.trim() });

  override render() {
    return (
      <SearchPage
        text={this.state.searchContent}
        onChange={searchContent => this.setState({ searchContent })}
        onSearch={this.search}
      >
        {this.renderList()}
      </SearchPage>
    );
  }
}
