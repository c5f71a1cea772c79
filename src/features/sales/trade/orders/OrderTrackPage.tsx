import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { hidePhoneNum, isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Timeline } from '#/ui/sales/Timeline';
import { type OrderTrack, orderOperations } from './operations';
import { CallDriver } from './shared/CallDriver';

const { getOrderPath } = callsOf(orderOperations);

interface Params {
  companyId: Id;
  orderId: Id;
}

/** How far an order has come on its way to the merchant, and who brings it. */
export default class OrderTrackPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId', 'orderId']);

  private readonly load = () =>
    getOrderPath({ company_id: this.getParam('companyId'), order_id: this.getParam('orderId') });

  private readonly renderTrack = ({ order_trace = [], tms = {}, driver_info = {} }: OrderTrack) => {
    const { deliverer_name, deliverer_phone } = driver_info;
    const openMap = () => this.goPage('RNWebView', { title: '订单轨迹', webUrl: tms.tms_host });
    const map = (
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="订单轨迹地图" onPress={openMap}>
        <Image source={{ uri: imgUrl('icon/deliver') }} resizeMode="cover" style={styles.map} />
      </TouchableOpacity>
    );
    return (
      <>
        <View style={styles.head}>
          <Text style={styles.state}>{tms.status_name}</Text>
          <Text style={styles.state}>{tms.expect_delivery_time}</Text>
          <Text style={styles.carrier}>{tms.logistics_campany}</Text>
        </View>
        <ScrollView contentContainerStyle={styles.track}>
          <Timeline
            rows={order_trace.map(({ note = '', datetime = '', show_map }, index) => ({
              marker: index === 0 ? <StaticIcon icon="icon/icon_dan_p" /> : undefined,
              right: [note, datetime, ...(show_map ? [map] : [])],
            }))}
          />
        </ScrollView>
        {!isEmpty(deliverer_phone) && (
          <View style={styles.driver}>
            <Text style={styles.name}>{deliverer_name}</Text>
            <Text style={styles.phone}>{hidePhoneNum(deliverer_phone)}</Text>
            <CallDriver phone={deliverer_phone} />
          </View>
        )}
      </>
    );
  };

  override render() {
    return (
      <SalesPage title="订单轨迹">
        {this.isKnown && <AnswerView load={this.load}>{this.renderTrack}</AnswerView>}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  head: { gap: 6, padding: 16, backgroundColor: colors.white },
  state: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  carrier: { fontSize: 12, color: colors.grey },
  track: { paddingVertical: 16, paddingLeft: 4, paddingRight: 16 },
  map: { height: 100, marginTop: 8, borderRadius: 4 },
  driver: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: Math.max(12, bottomHeight),
    backgroundColor: colors.white,
  },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.blue },
  phone: { flex: 1, fontSize: 14, color: colors.ink },
});
