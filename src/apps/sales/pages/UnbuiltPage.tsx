import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';

/** Stands in for a page that is still to be built. */
export default class UnbuiltPage extends PageBase {
  override render() {
    return <SalesPage title={this.props.navigation.state.routeName} />;
  }
}
