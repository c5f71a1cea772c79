import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { useDetailPage } from '../detailPage';

const { skuAnalysis, tradeTrendingAnalysis } = salesClickIds.StoreDetail;

const entries = [
  { title: 'SKU分析', subtitle: '商户购买的SKU分析', page: 'ViewSKUTrender', click: skuAnalysis },
  {
    title: '交易趋势分析',
    subtitle: '商户交易趋势解析',
    page: 'ViewTradingTrend',
    click: tradeTrendingAnalysis,
  },
];

/** The ways to what the merchant's purchases tell. */
export function AnalysisEntryCard() {
  const { onPressActions, clickCommon } = useDetailPage();
  return (
    <View style={styles.card}>
      {entries.map(({ title, subtitle, page, click }) => (
        <TouchableOpacity
          key={page}
          accessibilityRole="button"
          style={styles.entry}
          onPress={() => {
            clickCommon(click);
            onPressActions(page);
          }}
        >
          <View style={styles.row}>
            <Text style={styles.title}>{title}</Text>
            <StaticIcon icon="icon/new/icon_grey_arrow_right" size={14} />
          </View>
          <Text style={styles.subtitle} numberOfLines={1}>
            {subtitle}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: colors.white },
  entry: { flex: 1, padding: 12, gap: 4, borderRadius: 4, backgroundColor: '#F8F8F8' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  subtitle: { fontSize: 12, color: colors.grey },
});
