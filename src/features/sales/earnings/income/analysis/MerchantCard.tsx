import { isEmpty } from '#/platform/functions';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import type { AnalysedMerchant } from '../records';

interface Props {
  merchant: AnalysedMerchant;
  /** Takes the place of what the figures themselves lead to. */
  onPressFigures?: () => void;
}

/** A merchant whose card leads where the service says. */
export function MerchantCard({ merchant, onPressFigures }: Props) {
  const { jumpTo } = usePageMoves();
  const { jump_type, jump_content, params } = merchant.base_info ?? {};
  return (
    <StoreCardItem
      data={merchant}
      onPress={() => !isEmpty(jump_content) && jumpTo({ jump_type, jump_content, params })}
      onQuotaAreaPress={onPressFigures}
    />
  );
}
