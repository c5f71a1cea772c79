import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { click } from '#/telemetry/sales/tracerEvents';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { SegmentProgress } from '#/ui/sales/controls/SegmentProgress';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import type { CategoryShareRecord } from '../shared/orderRecords';
import { cardStyles } from './styles';

const SHOWN = 3;

function OrderProgress({ item }: { item: CategoryShareRecord }) {
  const isFalling = String(item.diff_amount).startsWith('-');
  const color = isFalling ? colors.red : colors.green;
  return (
    <View style={styles.row}>
      <View style={styles.share}>
        <View style={styles.names}>
          <Text style={styles.bold}>{item.class1_name}</Text>
          <Text style={styles.ratio}>占比{item.class_ratio}%</Text>
        </View>
        <SegmentProgress
          height={6}
          list={[
            { number: 100, color: 'rgb(222,235,255)', from: 'left' },
            { number: item.class_ratio, color: colors.blue, from: 'left' },
          ]}
        />
      </View>
      <View style={styles.amounts}>
        <Text style={styles.bold} numberOfLines={1}>
          {item.current_amount_format}
        </Text>
        <View style={styles.change}>
          <CommonIcon name={isFalling ? 'ic_triangle_down' : 'ic_fold'} size={10} color={color} />
          <Text style={[styles.changeText, { color }]}>{item.change}</Text>
        </View>
      </View>
    </View>
  );
}

/** What the merchant buys, by its share; the first categories, or all. */
export function CategoryShareList({ list = [] }: { list?: readonly CategoryShareRecord[] }) {
  const [showAll, setShowAll] = useState(false);
  if (list.length === 0) return <EmptyPlaceholder tip="暂无购买品类数据" centerY style={cardStyles.empty} />;
  const unfold = () => {
    setShowAll(!showAll);
    if (!showAll) click(salesClickIds.ViewOrderAnalysis.extention);
  };
  return (
    <View style={styles.list}>
      {list.slice(0, showAll ? undefined : SHOWN).map(item => (
        <OrderProgress key={item.class1_name} item={item} />
      ))}
      {list.length > SHOWN && (
        <TouchableOpacity accessibilityRole="button" style={styles.more} onPress={unfold}>
          <Text style={styles.ratio}>{showAll ? '收起' : '展开'}</Text>
          <CommonIcon name={showAll ? 'ic_arrow_up' : 'ic_arrow_down'} size={12} color={colors.grey} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  share: { flex: 1, gap: 8 },
  names: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  bold: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  ratio: { fontSize: 12, color: colors.grey },
  amounts: { minWidth: 80, alignItems: 'flex-end', gap: 4 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  changeText: { fontSize: 12 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 32 },
});
