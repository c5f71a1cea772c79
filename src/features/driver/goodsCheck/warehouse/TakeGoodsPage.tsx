import { inject } from '#/platform/stores';
import { DriverPage } from '#/shell/driver/DriverPage';
import { MainCheckCounts } from './CountsRow';
import { GoodsRowsPage, type GoodsRowsProps, type GoodsRowsState } from './GoodsRowsPage';

/** The goods that the driver takes over at the warehouse. */
class TakeGoodsPage extends GoodsRowsPage {
  override state: GoodsRowsState = { counts: {} };

  protected query(request: object) {
    return this.props.mainCheckAction.mainCheckGetGoodsList(request);
  }

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { titleName, counts } = this.state;
    return (
      <DriverPage title={titleName} numberOfTitleLines={1} onBack={this.goBack}>
        <MainCheckCounts counts={counts} />
        {this.renderList()}
      </DriverPage>
    );
  }
}

export default inject<GoodsRowsProps>('mainCheckAction')(TakeGoodsPage);
