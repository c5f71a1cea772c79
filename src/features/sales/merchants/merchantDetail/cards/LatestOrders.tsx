import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useFresh } from '#/shell/common/keepFresh';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { submitOnce } from '#/shell/common/submitOnce';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { useLoadStatus } from '#/ui/common/list/StateFlatList';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { OrderItem } from '../shared/OrderItem';
import type { OrderSummary } from '../shared/orderRecords';

const clicks = salesClickIds.ViewNewStoreDetail;

const SHOWN = 2;

/** The newest orders of the merchant, and what can be done about them. */
export const LatestOrders = observer(() => {
  const { companyId, orderList, afsCheck } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  useLoadStatus(orderList.adapter);
  useFresh(orderList);
  useEffect(() => {
    orderList.refresh();
  }, [orderList]);

  /** Opens a page about an order. */
  const open = (name: string, { order_id: orderId }: OrderSummary) =>
    onPressActions(name, { companyId, orderId });
  const [applyOnce] = useState(() =>
    submitOnce(async (order: OrderSummary) => {
      if (await afsCheck(order)) open('ViewApply', order);
    }),
  );

  if (orderList.hasFailed && orderList.rows.length === 0)
    return <LoadFailure height={60} onRetry={orderList.refresh} />;
  return orderList.rows.slice(0, SHOWN).map(order => (
    <OrderItem
      key={order.order_id}
      item={order}
      style={styles.order}
      onAfterSale={() => {
        applyOnce(order);
        clickCommon(clicks.applyAfterSale);
      }}
      onLookDiliver={() => {
        clickCommon(clicks.logistics);
        open('ViewOrderPath', order);
      }}
      onPress={() => {
        clickCommon(clicks.order);
        open('ViewOrderDetail', order);
      }}
    />
  ));
});

const styles = StyleSheet.create({ order: { marginHorizontal: 16 } });
