import { CountLine } from '#/features/sales/blocks/CountLine';
import { MerchantListView } from '#/features/sales/blocks/MerchantListView';
import { FILTER_TYPES } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { OwnMerchants } from './OwnMerchants';
import { SearchablePage } from './SearchablePage';

const { base_filter, task_filter, common_use_filter } = FILTER_TYPES;
const menus = [base_filter, task_filter, common_use_filter];
const HEADER_HEIGHT = 44;

interface Params {
  own?: OwnMerchants;
}

/** A salesperson's own merchants; the map that opens this page takes over what is filtered here. */
export default class OwnMerchantsPage extends PageBase<Params> {
  private readonly own: OwnMerchants = this.params?.own ?? new OwnMerchants();

  override componentDidMount() {
    nativeBridge.supportPan(false);
    this.own.source.open();
  }

  override render() {
    const { source } = this.own;
    return (
      <SearchablePage title="私海商户" onSearch={() => this.goPage('SearchAll')}>
        <MerchantListView
          source={source}
          menus={menus}
          top={HEADER_HEIGHT}
          renderItem={({ item }) => <StoreCardItem data={item} />}
          ListHeaderComponent={
            <CountLine source={source} privateSeaNum={() => this.own.total} poolName="私海商户" />
          }
        />
      </SearchablePage>
    );
  }
}
