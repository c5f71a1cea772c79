/*
 * Shows how a merchant's orders spread over categories in a chosen period, and below it the first
 * of his latest orders. Both come from the merchant store that the page shares: the effects ask
 * for them, and the observer draws again when they arrive. Presses are traced and lead to other
 * pages through the functions of the page's context.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoadStatus } from '#/common-components/list/StateFlatList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { useDetailPage } from '../detailPage';
import { merchantDetailOperations } from '../operations';
import { useMerchant } from '../shared/merchants';
import { OrderItem } from '../shared/OrderItem';
import type { OrderSummary } from '../shared/orderRecords';
import { Buttons } from './Buttons';
import { CardHeader } from './CardHeader';
import { CategoryShareList } from './CategoryShareList';
import { cardStyles } from './styles';

const { afsCheck } = callsOf(merchantDetailOperations);
const clicks = salesClickIds.ViewNewStoreDetail;

const periods = [
  { label: '日', value: 1 },
  { label: '周', value: 2 },
  { label: '月', value: 3 },
];

/**
 * How many orders of the list are drawn. The full list is a page of its own behind the second
 * header.
 */
const SHOWN = 2;

/** What the merchant bought until yesterday, and his latest orders. */
export const Order = observer(() => {
  const merchant = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const { companyId, orderList, adaptCategory } = merchant;
  const [period, choose] = useState(periods[0].value);
  useLoadStatus(orderList.adapter);

  useEffect(() => {
    // Asks for the orders when the card appears, and again only if the list object itself is
    // exchanged.
    orderList.refresh();
  }, [orderList]);
  useEffect(() => {
    // Sends yesterday, by the clock of the device, as YYYYMMDD; on the first of a month that is
    // the last day of the month before. Choosing another period runs this again.
    merchant.getOrderCategory(dayjs().subtract(1, 'day').format('YYYYMMDD'), period);
  }, [merchant, period]);

  /** Opens a page about an order. */
  const open = (name: string, { order_id: orderId }: OrderSummary) =>
    onPressActions(name, { companyId, orderId });
  // Kept in state so that one guarded function lives as long as the card. If each render made a
  // new one, the guard would forget a press that is still under way. It also keeps the open of the
  // first render, and with it that render's companyId.
  const [applyOnce] = useState(() =>
    submitOnce(async (order: OrderSummary) => {
      const { order_id, company_id } = order;
      // The page to apply opens only after the service has answered the check with a truthy value.
      if (await afsCheck({ order_id, company_id })) open('ViewApply', order);
    }),
  );

  return (
    <View style={cardStyles.card}>
      <CardHeader
        title="订单分析"
        desc="查看更多"
        arrow
        onPress={() => {
          clickCommon(clicks.orderMore);
          onPressActions('ViewOrderAnalysis', { companyId });
        }}
      />
      <View style={styles.periods}>
        <Buttons
          configs={periods}
          onPress={({ label, value }) => {
            // Only sets the state; the effect above then asks for the figures of the new period.
            choose(value);
            clickCommon(clicks.orderTab, { button_name: label });
          }}
        />
      </View>
      {adaptCategory ? <CategoryShareList list={adaptCategory} /> : <View style={cardStyles.empty} />}
      <CardHeader
        title="订单记录"
        desc="查看更多"
        arrow
        onPress={() => {
          clickCommon(clicks.orderRecordMore);
          onPressActions('ViewOrderList', { companyId });
        }}
      />
      {orderList.rows.slice(0, SHOWN).map(order => (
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
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  periods: { marginHorizontal: 16, marginBottom: 25 },
  order: { marginHorizontal: 16 },
});
