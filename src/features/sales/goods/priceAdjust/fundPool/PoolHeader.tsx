import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { FittingText } from '#/platform/ui/FittingText';
import { colors } from '#/ui/common/theme/colors';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';
import type { FundPool } from '../records';
import { rulesOf } from '../rules';
import { useRules } from '../shared/RulesButton';

const figures = [
  { field: 'idle_funds', label: '可用资金' },
  { field: 'total_funds', label: '当前总资金(元)' },
  { field: 'company_today_adjust_times', label: '今日商户调价次数' },
  { field: 'company_month_adjust_times', label: '本月商户调价天数' },
] as const;

const MAX_LABEL = 4;
const UNKNOWN = '--';
const loadRules = () => rulesOf('adjustPrice_apply');

interface Props {
  pool?: FundPool;
  /** Otherwise only the figures show, in one row. */
  isOpen: boolean;
  hidesRules: boolean;
  onAdjust: () => void;
}

/** What there is to spend on lower prices for a merchant, and how often his prices were changed. */
export function PoolHeader({ pool = {}, isOpen, hidesRules, onAdjust }: Props) {
  const rules = useRules(loadRules);
  const columns = isOpen ? figures.slice(1) : figures;
  return (
    <ImageBackground
      source={{ uri: `${imgUrl(`icon/icon_pool_back${isOpen ? 1 : 2}@3x`, false)}` }}
      resizeMode="stretch"
      style={styles.ground}
    >
      <NavigationBarFrame
        RightComponent={hidesRules ? undefined : () => <Text style={styles.rules}>规则</Text>}
        rightAction={rules.open}
      >
        <View style={styles.title}>
          <Text style={styles.name} numberOfLines={1}>
            {pool.company_name ?? '标题'}
          </Text>
          {!isEmpty(pool.company_class) && <Text style={styles.kind}>{pool.company_class}</Text>}
        </View>
      </NavigationBarFrame>
      {rules.popup}
      {isOpen && (
        <View style={styles.circle}>
          <Text style={styles.label}>可用资金</Text>
          <FittingText style={styles.funds}>￥{pool.idle_funds ?? UNKNOWN}</FittingText>
          <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.adjust} onPress={onAdjust}>
            <Text style={styles.adjustText}>去调价</Text>
          </TouchableOpacity>
        </View>
      )}
      <View style={styles.figures}>
        {columns.map(({ field, label }) => (
          <View key={field} style={styles.figure}>
            <FittingText style={styles.value}>{pool[field] ?? UNKNOWN}</FittingText>
            <Text style={styles.label} numberOfLines={1}>
              {isOpen ? label : `${label.slice(0, MAX_LABEL)}...`}
            </Text>
          </View>
        ))}
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.blue },
  title: { flexShrink: 1, alignItems: 'center', gap: 2 },
  rules: { fontSize: 14, color: colors.white },
  name: { fontSize: 16, color: colors.white },
  kind: {
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255, 255, 255, .5)',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 14,
    color: colors.white,
    backgroundColor: 'rgba(255, 255, 255, .2)',
  },
  circle: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 160,
    height: 160,
    marginTop: 12,
    paddingHorizontal: 16,
    borderWidth: 4,
    borderColor: colors.white,
    borderRadius: 80,
  },
  funds: { fontSize: 24, fontWeight: 'bold', color: colors.white },
  adjust: { paddingVertical: 6, paddingHorizontal: 20, borderRadius: 14, backgroundColor: colors.white },
  adjustText: { fontSize: 12, color: colors.blue },
  figures: { flexDirection: 'row', alignItems: 'center', height: 79 },
  figure: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  value: { fontSize: 18, fontWeight: 'bold', color: colors.white },
  label: { fontSize: 12, color: colors.white },
});
