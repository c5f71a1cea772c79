import { DriverPage } from '#/shell/driver/DriverPage';
import { GoodsRowsPage, type GoodsRowsState } from './GoodsRowsPage';

/** Goods to look at: the driver checks nothing here. */
export abstract class ReadOnlyGoodsPage extends GoodsRowsPage {
  override state: GoodsRowsState = { counts: {} };
  protected override readonly rowSteps = {};

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title={this.state.titleName} numberOfTitleLines={1}>
        {this.renderList()}
      </DriverPage>
    );
  }
}
