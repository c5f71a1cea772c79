import { CardHeader } from '../cards/CardHeader';
import { LatestOrders } from '../cards/LatestOrders';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { KeyPointRecommend } from './KeyPointRecommend';

/** What the merchant ordered, and how that develops. */
export function StoreDetailOrderCard() {
  const { companyId } = useMerchant();
  const { onPressActions } = useDetailPage();
  return (
    <>
      <CardHeader title="订单记录" desc="查看全部" onPress={() => onPressActions('ViewOrderList')} />
      <LatestOrders />
      <KeyPointRecommend
        content="订单趋势"
        onPress={() =>
          onPressActions('ViewOrderTrender', {
            baseParams: JSON.stringify({ comp_id: companyId }),
            autoRotate: '1',
          })
        }
      />
    </>
  );
}
