import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { Buttons } from './Buttons';
import { CardHeader } from './CardHeader';
import { CategoryShareList } from './CategoryShareList';
import { LatestOrders } from './LatestOrders';
import { cardStyles } from './styles';

const clicks = salesClickIds.ViewNewStoreDetail;

const periods = [
  { label: '日', value: 1 },
  { label: '周', value: 2 },
  { label: '月', value: 3 },
];

/** What the merchant bought until yesterday, and his latest orders. */
export const Order = observer(() => {
  const merchant = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const { companyId, orderCategory } = merchant;
  const [chosen, choose] = useState(0);

  useEffect(() => {
    const date_key = dayKey(dayjs().subtract(1, 'day'));
    orderCategory.show({ date_key, date_type: periods[chosen].value });
  }, [orderCategory, chosen]);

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
          selected={chosen}
          onPress={({ label }, index) => {
            choose(index);
            clickCommon(clicks.orderTab, { button_name: label });
          }}
        />
      </View>
      <AnswerView answer={orderCategory} height={60}>
        {shares => <CategoryShareList list={shares} />}
      </AnswerView>
      <CardHeader
        title="订单记录"
        desc="查看更多"
        arrow
        onPress={() => {
          clickCommon(clicks.orderRecordMore);
          onPressActions('ViewOrderList', { companyId });
        }}
      />
      <LatestOrders />
    </View>
  );
});

const styles = StyleSheet.create({
  periods: { marginHorizontal: 16, marginBottom: 25 },
});
