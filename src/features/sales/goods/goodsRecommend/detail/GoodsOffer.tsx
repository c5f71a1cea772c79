import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { GoodsDetail } from '../records';
import { FlashSaleBanner } from './FlashSaleBanner';
import { Pictures } from './Pictures';
import { Promotions } from './Promotions';
import { picturesOf } from './picturesOf';
import { UnitPrices } from './UnitPrices';

const clicks = salesClickIds.ViewGoodDetail;

interface Props {
  goods: GoodsDetail;
  /** The place of the chosen sale unit. */
  place: number;
  choose: (place: number) => void;
  report: (click: number, params?: object) => void;
}

/** How goods look, what they cost in each sale unit, and what they are offered with. */
export function GoodsOffer({ goods, place, choose, report }: Props) {
  const { detail = {}, coreAttrList = [], ssu_list: units = [], marketingInfo = {} } = goods;
  const unit = units[place];
  const offers = marketingInfo[String(unit?.ssu_id)] ?? {};
  const flashSale = offers.secKillInfo?.[0];
  const hasDays = !isEmpty(detail.expire_days) && detail.expire_days !== 0;
  return (
    <View style={styles.section}>
      <Pictures images={picturesOf(detail.loop_pics)} />
      {flashSale && <FlashSaleBanner sale={flashSale} />}
      {unit && (
        <UnitPrices
          name={goods.sku_name}
          units={units}
          place={place}
          marketingInfo={marketingInfo}
          onPress={index => {
            report(clicks.ssu, { ssu_id: units[index].ssu_id });
            choose(index);
          }}
        />
      )}
      {hasDays && (
        <View style={styles.days}>
          <StaticIcon icon="icon/sku_quality" size={20} />
          <Text style={styles.daysLabel}>保质期</Text>
          <Text style={styles.daysText}>{detail.expire_days}天</Text>
        </View>
      )}
      {coreAttrList.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.attributes}
          onScrollBeginDrag={() => report(clicks.coreAttr)}
        >
          {coreAttrList.map(({ attrType, attrValue }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may read alike
            <View key={index} style={styles.attribute}>
              <Text numberOfLines={1} style={styles.type}>
                {attrType}
              </Text>
              <Text numberOfLines={2} style={styles.value}>
                {attrValue}
              </Text>
            </View>
          ))}
        </ScrollView>
      )}
      {unit && <Promotions goods={goods} unit={unit} offers={offers} report={report} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 16, backgroundColor: colors.white },
  days: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    marginTop: 12,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: '#FFF6EC',
  },
  daysLabel: { flex: 1, fontSize: 14, color: colors.ink },
  daysText: { fontSize: 14, fontWeight: 'bold', color: colors.orange },
  attributes: {
    flexGrow: 0,
    marginTop: 12,
    marginHorizontal: 16,
    borderRadius: 4,
    backgroundColor: '#F8F8F8',
  },
  attribute: {
    width: deviceWidth / 4,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 4,
  },
  type: { fontSize: 14, color: colors.ink },
  value: { fontSize: 12, textAlign: 'center', color: colors.grey },
});
