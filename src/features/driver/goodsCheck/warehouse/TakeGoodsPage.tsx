import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { MainCheckCounts } from './CountsRow';
import { GoodsRowsPage, type GoodsRowsState } from './GoodsRowsPage';
import { warehouseCheckOperations } from './operations';

const { mainCheckGetGoodsList } = callsOf(warehouseCheckOperations);

/** The goods that the driver takes over at the warehouse. */
export default class TakeGoodsPage extends GoodsRowsPage {
  override state: GoodsRowsState = { counts: {} };

  protected query(request: object) {
    return mainCheckGetGoodsList(request);
  }

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { titleName, counts } = this.state;
    return (
      <DriverPage title={titleName} numberOfTitleLines={1}>
        <MainCheckCounts counts={counts} />
        {this.renderList()}
      </DriverPage>
    );
  }
}
