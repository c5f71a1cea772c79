import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Flag } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  desc?: readonly string[];
  /** 0 there is nothing to appeal against, 1 an appeal can be made, 2 one is under way. */
  appealStatus?: Flag;
  onClickRiskButton?: (status: number) => void;
}

const appeals: Record<number, string | undefined> = { 1: '去申诉', 2: '申诉中' };
const aroundPill = { top: 20, bottom: 20, left: 10, right: 10 };

/** What to mind about the merchant. */
export function Recommand({ desc = [], appealStatus = 0, onClickRiskButton }: Props) {
  if (desc.length === 0) return null;
  const status = Number(appealStatus);
  const color = status === 1 ? colors.blue : colors.orange;
  return (
    <View style={styles.box}>
      <Text style={styles.corner}>提醒事项</Text>
      <View style={styles.content}>
        <View style={styles.texts}>
          {desc.map(text => (
            <Text key={text} style={styles.text} numberOfLines={5}>
              {text}
            </Text>
          ))}
        </View>
        {status !== 0 && (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={aroundPill}
            style={styles.pill}
            onPress={() => onClickRiskButton?.(status)}
          >
            <Text style={[styles.appeal, { color }]}>{appeals[status]}</Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 12, borderRadius: 4, overflow: 'hidden', backgroundColor: '#4E87F7' },
  corner: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderBottomRightRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: colors.ink,
    backgroundColor: colors.white,
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8 },
  texts: { flex: 1, gap: 4 },
  text: { fontSize: 10, lineHeight: 14, color: colors.white },
  pill: {
    width: 46,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.white,
  },
  appeal: { fontSize: 10 },
});
