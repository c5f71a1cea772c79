import { DriverPage } from '#/shell/driver/DriverPage';
import { GoodsRowsPage } from './GoodsRowsPage';

/** Goods to look at: the driver checks nothing here. */
export abstract class ReadOnlyGoodsPage extends GoodsRowsPage {
  protected override readonly rowSteps = {};

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return <DriverPage title={this.list.rest?.titleName}>{this.renderList()}</DriverPage>;
  }
}
