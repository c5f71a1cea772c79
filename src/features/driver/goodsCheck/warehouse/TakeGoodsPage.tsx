import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { MainCheckCounts } from './CountsRow';
import { GoodsRowsPage } from './GoodsRowsPage';
import type { GoodsPageRequest } from './goodsRequest';
import { warehouseCheckOperations } from './operations';

const { mainCheckGetGoodsList } = callsOf(warehouseCheckOperations);

/** The goods that the driver takes over at the warehouse. */
export default class TakeGoodsPage extends GoodsRowsPage {
  protected query(request: GoodsPageRequest) {
    return mainCheckGetGoodsList(request);
  }

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { rest = {} } = this.list;
    return (
      <DriverPage title={rest.titleName}>
        <MainCheckCounts counts={rest} />
        {this.renderList()}
      </DriverPage>
    );
  }
}
