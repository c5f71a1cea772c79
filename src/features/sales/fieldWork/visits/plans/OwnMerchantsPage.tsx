import { CountLine } from '#/features/sales/blocks/CountLine';
import { MerchantListView } from '#/features/sales/blocks/MerchantListView';
import { FILTER_TYPES } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import { merchantPool, Pool } from '#/features/sales/blocks/merchantPool';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import type { OwnMerchants } from './OwnMerchants';
import { SearchablePage } from './SearchablePage';

const { base_filter, task_filter, common_use_filter } = FILTER_TYPES;
const menus = [base_filter, task_filter, common_use_filter];
const HEADER_HEIGHT = 44;

interface Params {
  own?: OwnMerchants;
}

/** A salesperson's own merchants; the map that opens this page takes over what is filtered here. */
export default class OwnMerchantsPage extends PageBase<Params> {
  private readonly own: OwnMerchants = this.params?.own ?? merchantPool(Pool.private);

  override componentDidMount() {
    nativeBridge.supportPan(false);
    this.own.open();
  }

  override render() {
    return (
      <SearchablePage title="私海商户" onSearch={() => this.goPage('SearchAll')}>
        <MerchantListView
          source={this.own}
          menus={menus}
          top={HEADER_HEIGHT}
          renderItem={({ item }) => <StoreCardItem data={item} />}
          ListHeaderComponent={<CountLine showsNone source={this.own} poolName="私海商户" />}
        />
      </SearchablePage>
    );
  }
}
