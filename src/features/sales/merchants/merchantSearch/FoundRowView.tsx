import { usePageMoves } from '#/shell/sales/withGoPage';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { SalespersonRow } from './SalespersonRow';
import type { FoundRow, MerchantKind } from './shared/searchGroups';

interface Props {
  row: FoundRow;
  /** Gets the merchant that was pressed, on a page that lets the user choose one. */
  choose?: (merchant: StoreCardData) => void;
}

/** A merchant or a salesperson that a search has found. */
export function FoundRowView({ row, choose }: Props) {
  const { goPage } = usePageMoves();
  if (row.type === 'saler') return <SalespersonRow info={row.record} />;

  const { record } = row;
  const { assist_info, company_info } = record.base_info ?? {};
  const openMerchant = () =>
    goPage('StoreDetail', {
      companyId: assist_info?.company_id,
      positionId: company_info?.position_id,
      saleId: assist_info?.bd_id,
    });
  const presses: Record<MerchantKind, () => void> = {
    store: () => (choose ? choose(record) : openMerchant()),
    // Other salespeople's merchants can be chosen, but not looked at.
    otherprivate: () => choose?.(record),
    poi: () => goPage('OpenStore', { poi_id: assist_info?.poi_id }),
    storeForManager: openMerchant,
    deliver: openMerchant,
  };
  return <StoreCardItem data={record} onPress={presses[row.type]} />;
}
