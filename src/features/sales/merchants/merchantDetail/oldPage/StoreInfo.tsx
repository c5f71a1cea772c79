import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { AnswerView } from '#/shell/common/AnswerView';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Alert } from '#/ui/sales/Alert';
import { Blue } from '#/ui/sales/Blue';
import { Tags } from '#/ui/sales/cards/storeFields/Tag';
import { Number as Figure } from '#/ui/sales/Number';
import { useDetailPage } from '../detailPage';
import type { CompanyDetailRecord } from '../shared/companyDetail';
import { useMerchant } from '../shared/merchants';
import { HEADER_BLUE } from '../shared/StoreDetailScaffold';
import { StoreLocation } from '../shared/StoreLocation';

const clicks = salesClickIds.StoreDetail;

type Tile = NonNullable<NonNullable<CompanyDetailRecord['quota_bar']>['list']>[number];

const tileClicks: Record<string, number | undefined> = {
  today_order_money: clicks.orderToday,
  frequency: clicks.frequencyInMonth,
  no_order_days: clicks.notOrder,
  cycle_customer_price: clicks.passengerUnitPrice,
};

/** Whether a figure rises, by what the service says. */
const trends: Record<string, boolean | undefined> = { 1: true, 2: false };

/** The merchant in figures. */
function StoreCard({ tiles }: { tiles: readonly Tile[] }) {
  const { onPressActions, clickCommon } = useDetailPage();
  const press = ({ key = '', desc }: Tile) => {
    const click = tileClicks[key];
    if (click) clickCommon(click);
    if (key === 'frequency') onPressActions('ViewOrderCalender');
    else if (key && !isEmpty(desc)) nativeBridge.showToast(desc ?? '');
  };
  return (
    <View style={styles.tiles}>
      {tiles.map(tile => (
        <TouchableOpacity
          key={tile.name}
          accessibilityRole="button"
          style={styles.tile}
          onPress={() => press(tile)}
        >
          <Figure value={tile.value ?? ''} up={trends[String(tile.ratio)]} />
          <Text style={styles.name} numberOfLines={1}>
            {tile.name}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** What has to be known of the merchant before anything else, his tags, figures and address. */
export const StoreInfo = observer(() => {
  const { info, distanceInfo, detail } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const { risk_desc = [], restaurant_refuse_reason: refusal } = info;
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <Blue />
      </View>
      {!isEmpty(risk_desc) && (
        <Alert type="error" title="提醒事项" msg={risk_desc.join('\n')} titleStyle={styles.alertTitle} />
      )}
      {!isEmpty(refusal) && (
        <Alert type="error" title="社群驳回原因" msg={refusal} titleStyle={styles.alertTitle} />
      )}
      <View style={styles.card}>
        <Tags
          tags={info.tag_bar?.list}
          onPress={() => {
            clickCommon(clicks.tag);
            onPressActions('ViewStoreTags');
          }}
        />
        <AnswerView answer={detail} height={49}>
          {({ quota_bar }) => <StoreCard tiles={quota_bar?.list ?? []} />}
        </AnswerView>
      </View>
      <StoreLocation distanceInfo={distanceInfo} onPress={() => clickCommon(clicks.address)} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 8, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 12, backgroundColor: colors.white },
  /** The header reaches behind the reminders and the upper part of the card. */
  top: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 100, backgroundColor: HEADER_BLUE },
  alertTitle: { fontWeight: 'bold' },
  card: {
    gap: 16,
    marginBottom: 7,
    paddingTop: 12,
    paddingBottom: 20,
    paddingHorizontal: 17,
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '25%', height: 49, justifyContent: 'center' },
  name: { marginTop: 4, fontSize: 12, color: colors.darkGrey },
});
